import { sideEntry } from "#uikit/pieces";
import { board } from "./board/parts";

export default board({ corner: { previewBtn: sideEntry() } });
