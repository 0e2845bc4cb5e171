import { col, label } from "#engine/prefab";
import { button, hintBubble } from "#uikit/pieces";

export default hintBubble("mainBoss", {
  _pad: col(
    { w: 420, pad: 26, gap: 10 },
    {
      next: label("", "body", { w: 368, fit: "shrink" }),
      full: label("", "side", { w: 368, fit: "shrink" }),
      change: button("换一种小费", { color: "second", size: "S", w: 280 }),
    },
  ),
});
