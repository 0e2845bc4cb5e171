import { col, rich, row } from "#engine/prefab";
import { hintBubble, skillIcon } from "../../pieces";

export default hintBubble("globalPrefab", {
  _page: col(
    { w: 560, pad: 24 },
    { _line: row({ w: "fill", gap: 20 }, { skill: skillIcon(), effect: rich("", { w: "fill", style: "body" }) }) },
  ),
});
