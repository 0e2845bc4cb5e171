// A list that has nothing: a window into the place where its things come from, with somebody who waits there.
import type { Place } from "#engine/data";
import { box, col, label, mask, piece, sprite } from "#engine/prefab";
import { button } from "./buttons";
import { bubble } from "./surfaces";

/**
 * dressing: gear, rides, heroes; cabinet: treasures, skills; park: friends, wishes; bag: items, blessings; desk: hiring,
 * errands, guilds, mail; ring: fights, winners, bets.
 */
export type EmptyPlace = "dressing" | "cabinet" | "park" | "bag" | "desk" | "ring";

/** The pigeon's hat is somebody else's. */
const slipping = {
  clips: {
    slip: {
      loop: true,
      tracks: {
        _hat: {
          angle: [
            [0, 0],
            [8.6, 0],
            [8.9, 22, "quadOut"],
            [9.7, 22],
            [10, 0, "backOut"],
          ],
          y: [
            [8.6, 0],
            [8.9, -16, "quadOut"],
            [9.7, -16],
            [10, 0, "backOut"],
          ],
        },
      },
    },
  },
  play: "slip",
} as const;

export const emptyKids = (place: EmptyPlace) => ({
  _window: mask(
    { w: "fill", h: "fill", shape: "round" },
    {
      _wall: sprite(`tex/empty/${place}/wall`, { w: "fill", h: "fill", tiled: true }),
      rows: sprite(`tex/empty/${place}/rows`, { tiled: true }),
      row: box(place === "dressing" ? slipping : {}, {
        nearest: sprite(`tex/empty/${place}/row`),
        ...(place === "dressing" && { _hat: sprite("tex/empty/dressing/hat", { x: 82, y: 127 }) }),
      }),
      foot: sprite(`tex/empty/${place}/foot`, { bottom: 0 }),
      by: sprite(`tex/empty/${place}/by`, { right: 0, bottom: 0 }),
      who: sprite(`tex/empty/${place}/who`, { left: 0, bottom: 0 }),
    },
  ),
  _edge: sprite("tex/ui/panel/window", { w: "fill", h: "fill" }),
  talk: col(
    { gap: 26 },
    {
      words: bubble(
        { w: "fill" },
        {
          _pad: col({ w: "fill", pad: 22 }, { text: label("", "empty", { w: "fill" }) }),
          tail: sprite("tex/ui/panel/bubbleTailUp", { left: -40, top: 20, angle: 90 }),
        },
      ),
      go: button("", { size: "L", hidden: true }),
    },
  ),
});
/** Hidden until it says what is missing and where to find some: `show`. Below 400 it is a small one; it needs 300. */
export const emptyList = (place: EmptyPlace, o: Place = {}) =>
  piece("EmptyList", { w: "fill", h: "fill", hidden: true, ...o }, emptyKids(place));
