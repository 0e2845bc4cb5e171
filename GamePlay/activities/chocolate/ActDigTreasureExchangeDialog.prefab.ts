import { box, label, list, row, sprite } from "#engine/prefab";
import { button, chip, dialog, itemCell, priceTag } from "#uikit/pieces";

const whole = { left: 0, right: 0, top: 0, bottom: 0 };
const goods = box(
  { w: 196, h: 264 },
  {
    _card: box(
      { pic: "tex/ui/panel/card", left: 4, right: 4, top: 8, bottom: 4 },
      {
        name: label("", "tiny", { left: 10, right: 10, top: 12, fit: "shrink" }),
        ware: itemCell({ top: 46, w: 96, h: 96 }),
        off: priceTag({ left: -14, top: 38, scale: 0.8 }),
        left: label("", "side", { left: 8, right: 8, top: 148, fit: "shrink" }),
        buy: button("", { color: "good", size: "S", left: 8, right: 8, bottom: 6, h: 68 }),
        sold: sprite("tex/ui/card/veil", { ...whole, hidden: true }),
      },
    ),
  },
);

export default dialog(
  "activity",
  "换一换",
  {
    _have: row({ w: "fill", gap: 20 }, { beans: chip({ w: 200 }), drills: chip({ w: 200 }) }),
    goods: list({ w: 600, h: 700, columns: 3 }, goods),
  },
  "sell",
);
