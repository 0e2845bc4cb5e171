import { box, label, prefab, row, sprite } from "#engine/prefab";
import { named } from "#uikit/pieces";

const line = <A extends string, B extends string>(what: A, by: B, top: number) =>
  row(
    { left: 34, right: 34, top, h: 44, gap: 12 },
    {
      ...named(what, label("", "light", { w: "fill", align: "left", fit: "shrink" })),
      ...named(by, label("", "gainLight")),
    },
  );

export default prefab(
  "camp",
  { w: "fill", h: "fill" },
  {
    board: box(
      { pic: "tex/ui/host/chalk", w: 540, h: 170, y: 120 },
      {
        icon: sprite("", { top: -46, w: 84, h: 84 }),
        _total: line("total", "totalUp", 46),
        _base: line("base", "baseUp", 96),
      },
    ),
  },
);
