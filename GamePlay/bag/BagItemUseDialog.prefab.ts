/*
 * Lays out the dialog for using an item: its description, what it brings, the amount, and a heap
 * on the counter.
 */
import { col, label } from "#engine/prefab";
import { amount, button, dialog, heap, rewardStrip } from "#uikit/pieces";

export default dialog(
  "bagView",
  "",
  {
    _about: col({ w: "fill", gap: 4 }, { des: label("", "body", { w: "fill" }), owned: label("", "side") }),
    gains: rewardStrip(),
    amount: amount(),
    use: button("使用", { size: "L" }),
  },
  { stall: "counter", goods: { heap: heap() } },
);
