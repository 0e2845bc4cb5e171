import { col, label, row } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";

const card = { pic: "tex/ui/panel/card", w: 289, h: 240, gap: 12 } as const;
const whose = (side: string) => label(side, "body", { w: 250, fit: "shrink" });
const box = () => itemCell({ w: 130, h: 130 });

export default dialog(
  "unionGvg",
  "战果",
  {
    _boxes: row(
      { w: "fill", gap: 24 },
      {
        _winners: col(card, { winners: box(), _whose: whose("赢的一方") }),
        _others: col(card, { others: box(), _whose: whose("输的一方") }),
      },
    ),
    when: label("", "body", { w: "fill" }),
  },
  "sell",
);
