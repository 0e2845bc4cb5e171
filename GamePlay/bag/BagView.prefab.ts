/*
 * Lays out the bag from top to bottom: tabs, two buttons for vehicles, the grid of things and a
 * card for the chosen one. The grid takes the height that the others leave, so BagView has to lay
 * out again after it shows or hides the buttons, before it measures the grid.
 */
import { box, col, label, list, prefab, row, scroll } from "#engine/prefab";
import { button, emptyList, itemCell, topTabs } from "#uikit/pieces";
import { bagTabs, CELL, COLUMNS, GAP, PAD } from "./tabs";

/**
 * The list reaches 12 beyond its column on both sides, so it starts at 28 - 12 = 16, still 4
 * inside the paper. Its cell size, columns, gap and padding are the constants from which BagView
 * works out how many lines fit; a number written here instead would put the two out of step.
 */
export default prefab(
  "bagView",
  { w: "fill", h: "fill" },
  {
    _paper: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: 0, bottom: 0 }, {}),
    _all: col(
      { left: 28, right: 28, top: 18, bottom: 24, gap: 0 },
      {
        tabs: topTabs(bagTabs.map(({ name }) => name)),
        garage: row(
          { w: "fill", h: 96, gap: 16, hidden: true },
          {
            apart: button("拆旧车", { color: "second", size: "S", w: 300 }),
            ways: button("去哪儿找", { color: "second", size: "S", w: 300 }),
          },
        ),
        // Badges and rings reach over the cells, which stand as far from the edge as the tabs.
        _things: box(
          { w: "fill", h: "fill" },
          {
            items: list(
              { left: -12, right: -12, top: 0, bottom: 0, columns: COLUMNS, gap: GAP, pad: PAD },
              box({ w: 120, h: CELL }, { item: itemCell({ top: 0 }) }),
            ),
            none: emptyList("bag", { left: 0, right: 0, bottom: 8, top: 0 }),
          },
        ),
        detail: row(
          { pic: "tex/ui/panel/lord", w: "fill", h: 168, pad: 18, gap: 16 },
          {
            chosen: itemCell({ w: 104, h: 104 }),
            _texts: col(
              { w: "fill", gap: 2, align: "start" },
              {
                _head: row(
                  { w: "fill", gap: 12 },
                  { name: label("", "q5", { w: "fill", align: "left", fit: "shrink" }), owned: label("", "side") },
                ),
                // Long ones go on below.
                about: scroll(
                  { w: "fill", h: 92, dir: "col", align: "start" },
                  { des: label("", "side", { w: "fill", align: "left" }) },
                ),
              },
            ),
            use: button("使用", { w: 184 }),
          },
        ),
      },
    ),
  },
);
