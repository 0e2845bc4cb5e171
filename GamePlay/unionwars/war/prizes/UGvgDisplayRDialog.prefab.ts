import { label, row } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";

/** Each side of the belt has a box, and below it stands whose it is. */
const SIDE = 289;
const box = () => itemCell({ w: 130, h: 130 });
const whose = (side: string) => label(side, "heading", { w: SIDE, fit: "shrink" });

export default dialog(
  "unionGvg",
  "战果",
  {
    _sides: row({ w: "fill", gap: 24 }, { _winners: whose("赢的一方"), _others: whose("输的一方") }),
    when: label("", "body", { w: "fill" }),
  },
  {
    who: "odds",
    stall: "track",
    goods: { _boxes: row({ bottom: 56, gap: SIDE + 24 - 130 }, { winners: box(), others: box() }) },
  },
);
