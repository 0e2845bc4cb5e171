/*
 * Lays out a row of tools over a list of shelves, with a notice for the empty list and a hidden
 * menu of sort orders. The layer shows choices and outside together, and a tap on outside closes
 * both.
 */
import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, emptyList, several } from "#uikit/pieces";
import { shelfRow } from "../parts";

/**
 * One line of the sort menu; 200 and a pad of 16 on both sides make the 232 of the panel around
 * it.
 */
const choice = box({ pic: "tex/ui/tab/sub", w: 200, h: 76 }, { option: label("", "tab", { w: 180, fit: "shrink" }) });

/**
 * The menu starts at 84, the height of the tools, so it opens right below the button that calls
 * it.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill", gap: 6 },
      {
        _tools: row(
          { w: "fill", pad: 16, gap: 10, h: 84 },
          {
            by: row(
              { pic: "tex/ui/tab/sub", w: 210, h: 76, gap: 8 },
              {
                byWord: label("", "tab", { w: 140, fit: "shrink" }),
                _down: sprite("tex/treasure/open"),
              },
            ),
            bonuses: button("总加成", { color: "second", size: "S", w: 210 }),
            _power: row(
              { pic: "tex/ui/pill/chip", w: 248, h: 48, gap: 6 },
              {
                _bolt: sprite("tex/ui/icon/power", { w: 40, h: 40 }),
                power: label("", "chip", { w: 150, fit: "shrink" }),
              },
            ),
          },
        ),
        shelves: list({ w: "fill", h: "fill", gap: 14, pad: 16 }, shelfRow()),
      },
    ),
    none: emptyList("cabinet", { left: 24, right: 24, top: 110, bottom: 20 }),
    outside: box({ w: "fill", h: "fill", hidden: true }, {}),
    choices: box(
      { pic: "tex/ui/panel/panel", left: 8, top: 84, w: 232, hidden: true },
      { options: several({ dir: "col", gap: 8, pad: 16 }, choice) },
    ),
  },
);
