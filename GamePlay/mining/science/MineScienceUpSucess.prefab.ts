/*
 * Lays out the news of a finished research, with the tree's `platePart` as its picture so that
 * both look alike.
 */
import { box, label } from "#engine/prefab";
import { button, dialog, says, several } from "#uikit/pieces";
import { platePart } from "./MineScienceView.prefab";

export default dialog(
  "mineDig",
  "MINER_MAIN_48",
  {
    _says: says({ what: label("", "body", { w: "fill" }) }),
    shown: several({ h: 164 }, box({ w: 128, h: 164 }, platePart)),
    effect: label("", "gain"),
    ok: button("确定", { w: 300 }),
  },
  { who: "proud", shines: true },
);
