/*
 * Lays out the dialog for adding levels: gifts for everyone, gifts of the pass, a slider between
 * minus and plus, and the price. `paidPart` has a name so that its heading and strip can be hidden
 * together.
 */
import { col, label, row, slider } from "#engine/prefab";
import { dialog, minusButton, plusButton, priceButton, rewardStrip, says } from "#uikit/pieces";

export default dialog(
  "activity",
  "加几级",
  {
    _says: says({ levels: label("", "heading", { w: "fill", fit: "shrink" }) }),
    _free: col({ w: "fill", gap: 8 }, { _name: label("免费", "side"), free: rewardStrip({ w: "fill", size: 88 }) }),
    paidPart: col(
      { w: "fill", gap: 8 },
      { _name: label("有通行证", "side"), paid: rewardStrip({ w: "fill", size: 88 }) },
    ),
    _count: row({ w: "fill", gap: 16 }, { minus: minusButton(), slide: slider({ w: "fill" }), plus: plusButton() }),
    count: label("", "value"),
    buy: priceButton({ w: "fill", h: 109 }),
  },
  "price",
);
