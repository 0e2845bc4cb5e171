import { box, col, label, list, rich } from "#engine/prefab";
import { emptyList, hintBubble } from "../../pieces";

const record = col(
  { pic: "tex/ui/panel/card", w: "fill", h: 128, pad: 16, gap: 4, align: "start" },
  { what: label("", "heading"), told: rich("", { w: "fill", style: "side" }) },
);

export default hintBubble("globalPrefab", {
  _page: col(
    { w: 640, pad: 24 },
    {
      _window: box(
        { w: "fill", h: 680 },
        { records: list({ w: "fill", h: "fill", gap: 10 }, record), none: emptyList() },
      ),
    },
  ),
});
