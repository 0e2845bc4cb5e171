// Everybody who could stand on the team, by their camps.
import type { Place } from "#engine/data";
import { bar, box, label, list, piece, row, sprite } from "#engine/prefab";
import { emptyList, heroFace, redDot, several, slip } from "#uikit/pieces";

const COLUMNS = 5;
/**
 * The face starts at 4 and is 108 high, so it ends at 112, where the name begins.
 */
const HERO = { w: 128, h: 150 };
/**
 * Extra height for the strength row: it starts at 139 and its icon is 28 high, so it ends at 167,
 * beyond the plain 150 but within 180.
 */
const POWER = 30;
/**
 * Without `powers` the strength row starts hidden, but `HeroPicker` shows it again for any look
 * whose power is above 0; give power only to pickers made with room for it.
 */
export const heroCell = (powers: boolean) =>
  box(
    { w: HERO.w, h: HERO.h + (powers ? POWER : 0) },
    {
      ring: sprite("tex/ui/cell/chosen", { left: 1, right: 1, top: -5, h: 126, hidden: true }),
      face: heroFace({ w: 108, h: 108, top: 4 }),
      tick: sprite("tex/ui/mark/tick", { w: 44, h: 44, left: -9, top: -10, hidden: true }),
      mark: slip("green", "markText", "", { left: 0, top: -15 }),
      hp: bar("tex/ui/bar/goodS", { w: 92, h: 16, top: 66, back: "tex/ui/bar/troughS", hidden: true }),
      name: label("", "tiny", { w: 126, top: 112, fit: "shrink" }),
      strength: row(
        { top: 139, gap: 2, hidden: !powers },
        { _bolt: sprite("tex/ui/icon/power", { w: 28, h: 28 }), power: label("", "seatLevel") },
      ),
    },
  );
/**
 * Serves camps and added pages alike. The tile has no picture of its own because `HeroPicker`
 * gives one to the chosen tab and clears the others at each draw.
 */
const campTab = () =>
  box(
    { w: "fill", h: 56 },
    {
      tile: box({ w: "fill", h: "fill" }, {}),
      icon: sprite("", { w: 48, h: 48 }),
      word: label("", "tabOn", { left: 6, right: 6, fit: "shrink" }),
      news: redDot({ top: -12, right: -4 }),
    },
  );
/** `room`: what stands at the end of the tabs needs it. */
export const heroPickerKids = (powers: boolean, room: number) => ({
  _track: box(
    { pic: "tex/ui/tab/track", left: 0, right: room, top: 0, h: 68 },
    { tabs: several({ left: 6, right: 6 }, campTab()) },
  ),
  lines: list({ left: -12, right: -12, top: 60, bottom: 0, columns: COLUMNS, gap: 6, pad: 11 }, heroCell(powers)),
  none: emptyList("dressing", { top: 80, bottom: 0 }),
});
/** Heroes to choose from, by their camps; `powers`: with how strong each would be. */
export const heroPicker = ({ powers = false, room = 0, ...o }: Place & { powers?: boolean; room?: number }) =>
  piece("HeroPicker", o, heroPickerKids(powers, room));
