import { col, label, list, row, sprite } from "#engine/prefab";
import { cardRow, dialog, named } from "#uikit/pieces";

/** What it was and what it is now; the smaller line tells how much of it the camp's heroes give. */
const change = <A extends string, B extends string, C extends string>(what: A, was: B, now: C, small = false) =>
  row(
    { w: "fill", gap: 10 },
    {
      ...named(what, label("", small ? "side" : "heading", { w: "fill", align: "left", fit: "shrink" })),
      ...named(was, label("", small ? "sideValue" : "value")),
      _arrow: sprite("tex/ui/mark/up", small ? { w: 22, h: 20, angle: -90 } : { w: 30, h: 28, angle: -90 }),
      ...named(now, label("", small ? "sideValue" : "gain", { w: 96, align: "left", fit: "shrink" })),
    },
  );

export default dialog(
  "heroesView",
  "阵营加成提升",
  {
    camps: list(
      { w: "fill", h: 420, gap: 12 },
      cardRow(
        { h: 128, pad: 16, gap: 18 },
        {
          icon: sprite("", { w: 72, h: 72 }),
          _gains: col(
            { w: "fill", gap: 8 },
            { _all: change("total", "totalWas", "totalNow"), _base: change("base", "baseWas", "baseNow", true) },
          ),
        },
      ),
    ),
  },
  "party",
);
