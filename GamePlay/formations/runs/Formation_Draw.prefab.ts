/*
 * A board with the enemies in its corner and a start button.
 */
import { button, sideEntry } from "#uikit/pieces";
import { board } from "../board/parts";

export default board({ corner: { enemy: sideEntry() }, foot: { start: button("挑战", { w: 250 }) } });
