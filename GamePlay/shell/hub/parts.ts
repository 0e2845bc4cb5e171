/*
 * Describes the look of a shop window, the shelf that holds one wide or two half windows, and the
 * street that scrolls the shelves. The names in the two exported lists are what ShopWindow and
 * DoorStreet find in their `ui`, so renaming one here means changing it there. Texts and most
 * pictures are left empty, because `show` and `refresh` fill them. Several sizes are repeated as
 * plain numbers in those classes and have to change together.
 */
import type { Clip } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, col, holder, label, piece, row, scroll, sprite } from "#engine/prefab";
import { awning, button, redDot, rewardStrip, several, slip } from "#uikit/pieces";

/**
 * The same numbers stand in `units` in ShopWindow.ts, which sets the width again on each `show`.
 * Two halves take 672 of 688, which leaves 16 between them.
 */
const [WIDE, HALF] = [688, 336];
/**
 * With the gap of 20 between shelves this makes 274, the `PITCH` by which DoorStreet finds a
 * shelf's top. Change one and the way down scrolls to the wrong place.
 */
const HEIGHT = 254;

/**
 * Used for the layout and for `wordsRoom` alike, so the sum stays true to what is drawn. Three
 * lines with one sign leave 336 - 54 - 14 - 36 = 232 for words.
 */
const [SIGN, BESIDE, BETWEEN] = [32, 4, 7];
const line = row(
  { gap: BESIDE, h: 34 },
  { icon: sprite("", { w: SIGN, h: SIGN }), text: label("", "side", { fit: "shrink" }) },
);
/** What so many lines leave for words in half a window. */
export const wordsRoom = (lines: number, signs: number): number =>
  HALF - 54 - BETWEEN * (lines - 1) - (SIGN + BESIDE) * signs;

/** It almost has it. */
const feel: Clip = {
  loop: true,
  tracks: {
    _paw: {
      angle: [
        [0, 0],
        [2, 0],
        [2.2, 14, "quadOut"],
        [2.5, -10],
        [2.8, 0],
        [4, 0],
      ],
    },
  },
};
/**
 * The class reads nested names directly: `title` lies within `closed`, `note` and `_note`, yet is
 * `ui.title`. Scene and shutter share the same left and top, so one takes the other's place.
 */
export const shopWindowKids = {
  ring: box({ pic: "tex/hub/ring", left: -10, right: -10, top: -10, bottom: -10, hidden: true }, {}),
  frame: box({ pic: "tex/hub/blue", left: 0, right: 0, top: 0, h: HEIGHT + 7 }, {}),
  scene: sprite("", { left: 0, top: -40 }),
  closed: box(
    { w: "fill", h: "fill", hidden: true },
    {
      shutter: sprite("", { left: 0, top: -40 }),
      _lock: sprite("tex/ui/mark/lock", { top: 28, w: 104, h: 104 }),
      note: box(
        { pic: "tex/hub/note", left: 44, top: 30, w: 176, h: 86, angle: 3, hidden: true },
        {
          _note: col(
            { gap: 0, y: -4 },
            {
              title: label("", "tiny", { w: 150, fit: "shrink" }),
              time: label("", "value", { w: 150, fit: "shrink" }),
            },
          ),
        },
      ),
    },
  ),
  sill: box(
    { pic: "tex/hub/sill", left: 10, right: 10, top: 154, h: 88 },
    {
      _sill: row(
        { left: 20, right: 10, top: 0, bottom: 0, gap: 8 },
        {
          _words: col(
            { w: "fill", gap: 0, align: "start" },
            {
              name: label("", "heading", { w: "fill", fit: "shrink", align: "left" }),
              lines: several({ gap: BETWEEN }, line),
            },
          ),
          rewards: rewardStrip({ size: 64, most: 3 }),
        },
      ),
    },
  ),
  // Somebody wants what is on the sill.
  paw: box(
    { right: 230, top: 132, hidden: true, clips: { feel }, play: "feel" },
    { _paw: sprite("tex/hub/paw", { w: 88, h: 84 }) },
  ),
  badge: slip("red", "now", "", { left: -6, top: -16 }),
  red: redDot({ right: -8, top: -12 }),
};
/**
 * `o` is spread last, so the halves of a shelf can replace the wide width.
 */
export const shopWindow = (o: Place = {}) => piece("ShopWindow", { w: WIDE, h: HEIGHT, ...o }, shopWindowKids);

/** One or two side by side. */
const shelf = box(
  { w: WIDE, h: HEIGHT },
  { wide: shopWindow(), left: shopWindow({ left: 0, w: HALF }), right: shopWindow({ right: 0, w: HALF }) },
);

/** Below the top bar, above the main screen's tabs. */
const [TOP, BOTTOM] = [124, 118];
/**
 * The two holders keep the bars' height free, and the scroll takes what is left between them. Its
 * first 44 are room for scenes, which begin 40 above their window.
 */
export const doorStreetKids = {
  _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
  _roof: awning(),
  _all: col(
    { w: "fill", h: "fill", safe: true },
    {
      _top: holder({ h: TOP }),
      doors: scroll(
        { w: "fill", h: "fill" },
        { _heads: holder({ h: 44 }), shelves: several({ dir: "col", gap: 20 }, shelf), _end: holder({ h: 24 }) },
      ),
      _bottom: holder({ h: BOTTOM }),
    },
  ),
  // To what is on just now, while it lies below the screen.
  down: button("", { size: "M", bottom: 190, w: 420, hidden: true }),
};
/** The doors behind a tab, one below the other. */
export const doorStreet = (o: Place = {}) => piece("DoorStreet", { w: "fill", h: "fill", ...o }, doorStreetKids);
