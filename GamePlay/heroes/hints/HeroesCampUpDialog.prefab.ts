import { col, label, list, row, sprite } from "#engine/prefab";
import { cardRow, dialog, named } from "#uikit/pieces";

const gain = <A extends string, B extends string>(what: A, by: B) =>
  row(
    { w: "fill", gap: 10 },
    {
      ...named(what, label("", "side", { w: "fill", align: "left", fit: "shrink" })),
      ...named(by, label("", "gain", { w: 150, align: "right", fit: "shrink" })),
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
          _gains: col({ w: "fill", gap: 10 }, { _all: gain("total", "totalUp"), _base: gain("base", "baseUp") }),
        },
      ),
    ),
  },
  "party",
);
