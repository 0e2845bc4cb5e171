/*
 * Lays out a title that shrinks to fit and a list of goods in three columns, where a blessing card
 * stands above its cost button.
 */
import { box, label, list, prefab } from "#engine/prefab";
import { costButton } from "#uikit/pieces";
import { blessCard } from "../blessings/parts";

const goods = box(
  { w: 208, h: 480 },
  { card: blessCard({ w: 204, top: 0 }), buy: costButton({ bottom: 0, w: 190, h: 84 }) },
);

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _title: label("奶奶的摊位", "title", { top: 22, w: 600, fit: "shrink" }),
    goods: list({ left: 20, right: 20, top: 84, bottom: 8, columns: 3, gap: 14, pad: 8 }, goods),
  },
);
