// The four areas in which guilds live, side by side in the order of their seasons.
import type { Place } from "#engine/data";
import { box, label, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/**
 * Also the order of the tiles: the second one is area 3, so a tile's position must not be taken
 * for its area.
 */
export const SEASONS = [1, 3, 2, 4] as const;

/**
 * Ring and pill start hidden, and showAreas turns them on area by area.
 */
const tile = box(
  { w: 156, h: 200 },
  {
    ring: box({ pic: "tex/ui/cell/chosen", left: -9, right: -9, top: -9, bottom: 5, hidden: true }, {}),
    place: sprite("", { top: 0, w: 156, h: 186 }),
    _name: box({ top: 133, w: 146, h: 48 }, { name: label("", "heading", { w: 134, fit: "shrink" }) }),
    here: box(
      { pic: "tex/ui/pill/green", top: -14, h: 34, hidden: true },
      { _pad: box({ w: 146, h: "fill" }, { note: label("", "tinyLight", { left: 8, right: 8, fit: "shrink" }) }) },
    ),
  },
);
/**
 * A caller's gap replaces the 8; without one, as with a scale alone, it stays.
 */
export const areaTiles = (o: Place = {}) => several({ gap: 8, ...o }, tile);
export type AreaTiles = ReturnType<typeof areaTiles>;
