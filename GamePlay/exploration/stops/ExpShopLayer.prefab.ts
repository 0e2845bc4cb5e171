/*
 * Lays out the shop as a stop of the way: title, closing time, and below them the goods in three
 * columns.
 */
import { box, label, list, prefab } from "#engine/prefab";
import { goodsCard } from "../../shop/parts";

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _title: label("网购商店", "title", { top: 18, w: 600, fit: "shrink" }),
    timeLb: label("", "scene", { top: 68, w: 600, fit: "shrink" }),
    goods: list(
      { left: 50, right: 50, top: 106, bottom: 6, columns: 3, gap: 14, pad: 12 },
      box({ w: 184, h: 274 }, { card: goodsCard() }),
    ),
  },
);
