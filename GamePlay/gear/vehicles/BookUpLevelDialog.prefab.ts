import { col, label, row } from "#engine/prefab";
import { button, costButton, dialog, itemCell, squareButton, stars, textBar } from "#uikit/pieces";
import { bonusTable } from "./parts";

export default dialog(
  "bookView",
  "升级",
  {
    _who: row(
      { w: "fill", gap: 24 },
      {
        ride: itemCell({ w: 140, h: 140 }),
        _texts: col(
          { w: "fill", gap: 8, align: "start" },
          {
            name: label("", "q3", { w: "fill", align: "left", fit: "shrink" }),
            stars: stars(),
            level: textBar({ w: "fill" }),
            cap: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
      },
    ),
    _bonus: bonusTable(),
    raise: costButton({ w: 320 }),
    _else: row(
      { w: "fill", gap: 16 },
      {
        again: squareButton("tex/ui/mark/again", { color: "second", small: true }),
        apart: button("拆旧车换辣椒油", { color: "second", size: "S", w: 400 }),
      },
    ),
  },
  "team",
);
