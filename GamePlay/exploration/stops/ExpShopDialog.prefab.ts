/*
 * Lays out the shop dialog: a line for the closing time, empty until the code fills it, above a
 * panel of goods in three columns.
 */
import { box, label, list } from "#engine/prefab";
import { dialog } from "#uikit/pieces";
import { goodsCard } from "../../shop/parts";

export default dialog(
  "exploration",
  "网购商店",
  {
    timeLb: label("", "body", { w: "fill" }),
    _shelves: box(
      { pic: "tex/ui/panel/inset", w: 620, h: 700 },
      {
        goods: list(
          { left: 6, right: 6, top: 10, bottom: 10, columns: 3, gap: 12, pad: 12 },
          box({ w: 184, h: 274 }, { card: goodsCard() }),
        ),
      },
    ),
  },
  { stall: "counter" },
);
