import { label, row } from "#engine/prefab";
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
        copies: textBar({ w: 240 }),
        fresh: label("同款新车", "side", { w: 200, align: "left", fit: "shrink" }),
      },
    ),
    _foot: row(
      { w: "fill", gap: 16 },
      {
        again: squareButton("tex/ui/mark/again", { color: "second" }),
        apart: button("拆旧车", { color: "second", w: 200 }),
        raise: button("升星", { w: 264 }),
        full: label("已满星", "heading", { w: 264 }),
      },
    ),
  },
  "proud",
);
