// The city's cup below its podium: five places to fight for.
import type { Place } from "#engine/data";
import { box, col, holder, label, piece, row, sprite } from "#engine/prefab";
import { button, costButton, playerHead, roof, several, squareButton } from "#uikit/pieces";

/**
 * `CityPanel` reads `rank`, `name` or `power` straight from the cell, though they lie inside
 * `_cap` and `_about`, so a name without an underscore should occur just once in a row. The
 * buttons and the green mark share the right end, and `draw` decides which of them show.
 */
const line = row(
  { w: "fill", h: "fill", pad: 12, gap: 12 },
  {
    _cap: box({ w: 66, h: 68 }, { _metal: sprite("tex/ui/arena/place", { w: 72, h: 75 }), rank: label("", "onBar") }),
    head: playerHead({ w: 72, h: 72 }),
    _about: col(
      { w: "fill", gap: 4, align: "start" },
      {
        name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
        _power: row(
          { gap: 4, h: 34 },
          {
            flash: sprite("tex/ui/icon/power", { w: 28, h: 28 }),
            power: label("", "sideValue"),
            home: label("", "side", { w: 120, align: "left", fit: "shrink" }),
          },
        ),
      },
    ),
    self: row(
      { pic: "tex/ui/pill/green", h: 40 },
      { _pad: row({ pad: 16 }, { _self: label("我在这儿", "tinyLight") }) },
    ),
    fight: button("挑战", { size: "S", w: 160 }),
    sweep: button("", { size: "S", w: 144, color: "good" }),
    sweepAll: button("", { size: "S", w: 144, color: "good" }),
  },
);
/**
 * The glow covers the whole card and starts hidden, so a list just opened does not shine; `light`
 * shows it for newcomers.
 */
const place = box(
  { pic: "tex/ui/panel/card", w: 656, h: 94 },
  { _line: line, glow: box({ pic: "tex/ui/cell/chosen", left: 0, right: 0, top: 0, bottom: 0, hidden: true }, {}) },
);

export const cityKids = {
  _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
  _all: col(
    { left: 24, right: 24, top: 66, gap: 8 },
    {
      _head: row(
        { w: "fill", h: 92, gap: 12 },
        {
          streets: squareButton("tex/ui/icon/map", { color: "second", small: true }),
          left: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
          _gap: holder({ w: 1, h: 1 }),
          again: costButton({ w: 190, h: 92 }),
        },
      ),
      places: several({ dir: "col", gap: 6 }, place),
    },
  ),
  _roof: roof(15, { top: 0 }),
};
/**
 * The height holds five cards: 66 above, 92 for the head row, 8 between, then 5 × 94 and 4 gaps of
 * 6 end at 660 of 696. A sixth would end at 760.
 */
export const cityPanel = (o: Place = {}) => piece("CityPanel", { h: 696, ...o }, cityKids);
