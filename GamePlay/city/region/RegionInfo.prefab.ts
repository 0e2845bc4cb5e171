/*
 * Lays out the panel of one street: the title bar with its button, what the street makes, the
 * places for helpers, and a sideways list of houses. RegionInfo reaches the named parts directly,
 * however deep they are nested, so names must stay unique within a cell. That is why gain takes
 * its three names as parameters: a house holds two such pills, one for a tap and one for a floor,
 * which are filled separately.
 */
import type { Place } from "#engine/data";
import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { named } from "#uikit/parts/lines";
import { button, costButton, heroFace, redDot, several, sign, slip, textBar } from "#uikit/pieces";

/** What a tap or a floor brings. */
const gain = <P extends string, I extends string, T extends string>(pill: P, icon: I, text: T, o: Place) =>
  named(
    pill,
    box(
      { pic: "tex/ui/pill/label", h: 30, ...o },
      {
        _pad: row(
          { pad: 8 },
          {
            _line: row(
              { gap: 4 },
              { ...named(icon, sprite("", { w: 26, h: 26 })), ...named(text, label("", "badge")) },
            ),
          },
        ),
      },
    ),
  );

/** A house: what it is, what a tap brings and costs, and beside its bar what the next floor brings. */
const house = box(
  { w: 224, h: 312 },
  {
    hot: box({ pic: "tex/city/hot", w: 232, h: 308, hidden: true }, {}),
    _paper: box(
      { pic: "tex/ui/panel/card", w: 212, h: 284 },
      {
        card: sprite("", { top: 8, w: 196, h: 104 }),
        _level: box(
          { pic: "tex/ui/pill/label", left: 12, top: 78, h: 30 },
          { _pad: row({ pad: 10 }, { level: label("", "badge") }) },
        ),
        ...gain("tapBrings", "tapIcon", "tapGain", { right: 12, top: 78 }),
        fresh: box(
          { left: -8, top: -8, w: 150, h: 72 },
          {
            _card: box({ pic: "tex/ui/panel/card", left: 0, w: 72, h: 72 }, { thing: sprite("") }),
            _new: slip("green", "_fresh", "新", { hidden: false, left: 58, top: 2 }),
          },
        ),
        name: label("", "body", { top: 116, w: 192, fit: "shrink" }),
        _floor: row(
          { left: 10, right: 10, top: 150, h: 32, gap: 6 },
          { taps: textBar({ w: "fill", size: "M", color: "good" }), ...gain("brings", "gainIcon", "gain", {}) },
        ),
        buy: costButton({ top: 186, w: 196, h: 90 }),
      },
    ),
  },
);
/**
 * A helper's place. Face, plus and lock share one spot, all centred 38 below the top (0 + 76/2, 14
 * + 48/2, 18 + 40/2), and fillPlace decides which of them is seen. The line at the foot holds
 * either the helper's bonus or the level that opens the place.
 */
const place = box(
  { w: 86, h: 108 },
  {
    face: heroFace({ top: 0, w: 76, h: 76 }),
    free: sprite("tex/ui/btn/plus", { top: 14, w: 48, h: 48 }),
    lock: sprite("tex/ui/mark/lock", { top: 18, w: 40, h: 40 }),
    help: label("", "gain", { bottom: 0, w: 86, fit: "shrink" }),
    red: redDot({ right: 4, top: -8 }),
  },
);

/**
 * RegionInfo slides content as a whole, so whatever should move with the panel belongs inside it.
 * The middle band is fitted by hand: makes ends at 16 + 292 = 308, camps runs from 314 to 350, and
 * places begins at 352; widening one means moving its neighbours.
 */
export default prefab(
  "cityBuild",
  { w: "fill", h: "fill", safe: true },
  {
    content: box(
      { left: 12, right: 12, bottom: 126, h: 536 },
      {
        swallow: box({ pic: "tex/ui/panel/panel", w: "fill", h: "fill" }, {}),
        _top: row(
          { left: 20, right: 20, top: 36, h: 78, gap: 12 },
          { street: textBar({ w: "fill", size: "L", color: "main" }), up: button("升级", { size: "S", w: 168 }) },
        ),
        makes: box(
          { pic: "tex/ui/panel/inset", left: 16, top: 112, w: 292, h: 108 },
          {
            product: sprite("", { left: 6, top: 8, w: 54, h: 54 }),
            amount: label("", "value", { left: 66, top: 3, w: 116, align: "left", fit: "shrink" }),
            bonus: label("", "gain", { right: 12, top: 3, w: 90, align: "right", fit: "shrink" }),
            round: label("", "side", { left: 66, top: 36, w: 124, align: "left", fit: "shrink" }),
            hourly: label("", "sideValue", { right: 10, top: 35, w: 80, align: "right", fit: "shrink" }),
            store: textBar({ left: 12, w: 268, bottom: 8, size: "M", color: "second" }),
          },
        ),
        camps: several(
          { left: 314, w: 36, top: 112, h: 80, dir: "col", gap: 4 },
          box({ w: 36, h: 36 }, { camp: sprite("", { w: 34, h: 34 }) }),
        ),
        places: list({ left: 352, right: 4, top: 112, h: 112, dir: "row" }, place),
        houses: list({ left: 6, right: 6, bottom: 2, h: 312, dir: "row" }, house),
        _sign: sign("", { top: -40 }),
      },
    ),
  },
);
