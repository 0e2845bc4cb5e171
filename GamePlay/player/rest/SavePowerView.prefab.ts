/*
 * Lays out the night screen: a sky, over it a column with clock, stage and winnings, and a shade
 * in front of everything. _room takes the height that is left and so keeps the wake line at the
 * lower edge. The shade starts at opacity 0 but has to cover the screen from the first moment, for
 * it catches the tap that ends the rest and darkens the screen later.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";

export default prefab(
  "savePower",
  { w: "fill", h: "fill" },
  {
    _sky: box({ pic: "tex/ui/savePower/sky", w: "fill", h: "fill" }, {}),
    _all: col(
      { w: "fill", h: "fill", safe: true, pad: 24 },
      {
        _state: row(
          { w: "fill", h: 48, gap: 16 },
          {
            _what: label("POWERSAVE_TEXT_5", "nightSmall", { w: "fill", align: "left", fit: "shrink" }),
            net: label("", "nightSmall"),
            wifi: sprite("tex/ui/savePower/wifi"),
            battery: sprite("", { w: 58, h: 36 }),
          },
        ),
        _clock: col({ w: "fill", gap: 0 }, { clock: label("", "nightClock"), day: label("", "night") }),
        _gap: box({ w: 1, h: 28 }, {}),
        stage: label("", "night", { w: "fill", fit: "shrink" }),
        won: label("", "nightSmall", { w: "fill", fit: "shrink" }),
        _room: box({ w: "fill", h: "fill" }, { _night: sprite("tex/ui/savePower/night", { bottom: 0, opacity: 170 }) }),
        _wake: label("POWERSAVE_TEXT_10", "night", { w: "fill", fit: "shrink" }),
      },
    ),
    shade: box({ pic: "tex/ui/panel/shade", w: "fill", h: "fill", opacity: 0 }, {}),
  },
);
