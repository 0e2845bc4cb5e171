/*
 * Lays out the coffee machine: a title and a column of drinks, each with a cup and a text that the
 * code fills in.
 */
import { box, col, label, prefab, rich, row, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/**
 * The ring reaches 10 beyond the cell and is its neighbour, not its child, so fading the cell
 * leaves the ring alone.
 */
const drink = box(
  { w: 632, h: 128 },
  {
    ring: box({ pic: "tex/run/ring", left: -10, right: -10, top: -10, bottom: -10, hidden: true }, {}),
    cell: box(
      { pic: "tex/run/stock", left: 0, right: 0, top: 0, bottom: -8 },
      {
        _line: row(
          { left: 24, right: 24, top: 0, bottom: 8, gap: 22 },
          { cup: sprite("", { w: 84, h: 84 }), text: rich("", { w: "fill", style: "body", theme: "light" }) },
        ),
      },
    ),
  },
);

export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill", gap: 20, pad: 16 },
      {
        _title: label("续命咖啡机", "title", { w: 600, fit: "shrink" }),
        drinks: several({ dir: "col", gap: 18 }, drink),
      },
    ),
  },
);
