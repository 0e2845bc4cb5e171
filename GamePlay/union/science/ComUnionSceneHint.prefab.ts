import { box, col, label } from "#engine/prefab";
import { hintBubble, several } from "#uikit/pieces";

export default hintBubble("common", {
  _pad: col(
    { w: 340, pad: 24, gap: 6 },
    {
      lines: several(
        { w: "fill", dir: "col", gap: 4 },
        box({ w: "fill", h: 40 }, { line: label("", "body", { left: 0, right: 0, fit: "shrink" }) }),
      ),
    },
  ),
});
