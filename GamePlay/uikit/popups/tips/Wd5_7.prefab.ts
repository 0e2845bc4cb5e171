/*
 * Puts a plain and a marked-up text into one scrolling window; 600 less 28 on both sides leaves
 * the 544 that Wd5_7 measures with.
 */
import { col, label, rich, scroll } from "#engine/prefab";
import { hintBubble } from "../../pieces";

export default hintBubble("globalPrefab", {
  page: col(
    { w: 600, pad: 28 },
    {
      window: scroll(
        { w: "fill", h: 200, dir: "col", align: "start" },
        { plain: label("", "body", { w: "fill", align: "left" }), marked: rich("", { w: "fill", style: "body" }) },
      ),
    },
  ),
});
