/*
 * Adds a note with the camp's rule and an automatic line-up button to the board.
 */
import { button } from "#uikit/pieces";
import { board } from "../board/parts";
import { note } from "./parts";

export default board({
  notes: { rule: note("campIcon", "campRule") },
  foot: { auto: button("一键上阵", { w: 270, color: "good" }) },
});
