import { col, label, rich, row } from "#engine/prefab";
import { hintBubble, several, stars } from "../../pieces";

const step = col(
  { pic: "tex/ui/panel/card", w: "fill", pad: 16, gap: 6, align: "start" },
  {
    _head: row({ gap: 14 }, { stars: stars({ size: "L" }), way: label("", "heading"), now: label("当前", "link") }),
    effect: rich("", { w: "fill", style: "body" }),
  },
);

export default hintBubble("globalPrefab", {
  _page: col({ w: 560, pad: 24 }, { steps: several({ dir: "col", w: "fill", gap: 10 }, step) }),
});
