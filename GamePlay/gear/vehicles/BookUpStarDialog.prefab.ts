import { col, label, row } from "#engine/prefab";
import { button, dialog, itemCell, squareButton, textBar } from "#uikit/pieces";
import { arrow, bonusTable, side, skillBox } from "./parts";

export default dialog(
  "bookView",
  "升星",
  {
    name: label("", "q3", { w: "fill", fit: "shrink" }),
    _change: row({ gap: 24 }, { _now: side("ride", "stars"), arrow: arrow(), next: side("nextRide", "nextStars") }),
    _bonus: bonusTable(),
    _skill: skillBox("skill", "words"),
    price: row(
      { w: "fill", gap: 20 },
      {
        copy: itemCell({ w: 96, h: 96 }),
        _texts: col(
          { w: "fill", gap: 8 },
          { fresh: label("", "body", { w: "fill", align: "left", fit: "shrink" }), copies: textBar({ w: "fill" }) },
        ),
      },
    ),
    _foot: row(
      { w: "fill", gap: 16 },
      {
        again: squareButton("tex/ui/mark/again", { color: "second" }),
        apart: button("拆旧车", { color: "second", w: 200 }),
        raise: button("升星", { w: 264 }),
        full: button("已满星", { w: 264, color: "off" }),
      },
    ),
  },
  "proud",
);
