/*
 * Puts a hint above a list, 910 high, with one card for each recommended line-up.
 */
import { label, list } from "#engine/prefab";
import { dialog } from "#uikit/pieces";
import { lineUpCard } from "./parts";

export default dialog("battleRecom", "阵容推荐", {
  _hint: label("影子里的人还没来。找齐一队，就有礼物。", "side", { w: "fill" }),
  lineUps: list({ w: "fill", h: 910, gap: 14 }, lineUpCard()),
});
