import { mask } from "#engine/prefab";
import { dialog } from "#uikit/pieces";
import { sundae } from "../../../social/ranks/parts";
import { words } from "./parts";

/** The sundae of the leaderboards, down to the table on which it stands, as wide as the dialog. */
const [SCALE, HIGH] = [674 / 720, 710];
const ABOVE = (766 * (SCALE - 1)) / 2;

export default dialog(
  "arena",
  "全城三强",
  { about: words() },
  {
    stall: "tex/ranks/sky",
    h: HIGH,
    goods: { _best: mask({ left: 0, right: 0, top: 0, h: HIGH }, { _sundae: sundae({ scale: SCALE, top: ABOVE }) }) },
  },
);
