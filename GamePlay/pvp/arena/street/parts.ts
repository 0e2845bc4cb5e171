// The street's cup below its podium: the leagues, the day's fights and the way to the next one.
import type { Place } from "#engine/data";
import { box, label, list, piece, sprite } from "#engine/prefab";
import { button, itemCell, roof, textBar } from "#uikit/pieces";

/**
 * One league in the row. way and from lie at nearly the same height, because StreetPanel shows one
 * of the two: the bar in the player's own league, the starting score in the others.
 */
const league = box(
  { w: 138, h: 190 },
  {
    own: box({ pic: "tex/ui/panel/lord", left: 2, right: 2, top: 0, bottom: 0 }, {}),
    cap: sprite("", { w: 76, h: 79, top: 4 }),
    way: textBar({ w: 122, top: 84, color: "main" }),
    from: label("", "sideValue", { top: 82, w: 122, fit: "shrink" }),
    prize: itemCell({ w: 60, h: 60, top: 126 }),
  },
);
/** Where the day's prizes stand on their bar, as parts of it. */
export const marks = [0.26, 0.6, 0.94];
/**
 * Left edge and width of the day's bar; the gifts and their numbers are placed by them too, so
 * they move along with it.
 */
const [BAR_AT, BAR] = [222, 440];
/**
 * Half the width is taken off to centre the gift on its mark: for the first, 222 + 440 * 0.26 - 32
 * = 304.4, so its middle is at 336.4.
 */
const gift = (n: 0 | 1 | 2): Place => ({ w: 64, h: 64, left: BAR_AT + BAR * marks[n]! - 32, top: 284 });
/**
 * Half of 80 is taken off here, which puts the number's middle at the same 336.4.
 */
const fights = (n: 0 | 1 | 2): Place => ({ left: BAR_AT + BAR * marks[n]! - 40, w: 80, top: 350 });

/**
 * StreetPanel builds the names gift1 to gift3 and fights1 to fights3 from a number, so they must
 * stay in step with marks.
 */
export const streetKids = {
  _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
  leagues: list({ left: 12, right: 12, top: 74, h: 196, dir: "row" }, league),
  today: label("", "body", { left: 28, w: 180, top: 300, align: "left" }),
  day: textBar({ left: BAR_AT, w: BAR, top: 306, size: "S" }),
  gift1: itemCell(gift(0)),
  gift2: itemCell(gift(1)),
  gift3: itemCell(gift(2)),
  fights1: label("", "onBar", fights(0)),
  fights2: label("", "onBar", fights(1)),
  fights3: label("", "onBar", fights(2)),
  go: button("", { size: "L", w: 480, bottom: 24 }),
  _roof: roof(15, { top: 0 }),
};
export const streetPanel = (o: Place = {}) => piece("StreetPanel", { h: 520, ...o }, streetKids);
