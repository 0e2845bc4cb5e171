// A banana split with room for three, for whoever is on top of a leaderboard.
import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, label, piece, sprite } from "#engine/prefab";
import { figure, unionBadge } from "#uikit/pieces";

/** Somebody has landed on it, or poked it. */
export const wobble: Clips = {
  wobble: {
    tracks: {
      "": {
        scaleY: [
          [0, 1],
          [0.1, 0.93, "quadOut"],
          [0.24, 1.05],
          [0.38, 0.98],
          [0.52, 1],
        ],
        scaleX: [
          [0, 1],
          [0.1, 1.05, "quadOut"],
          [0.24, 0.97],
          [0.38, 1.01],
          [0.52, 1],
        ],
      },
    },
  },
};
/** Every few seconds a rocket bursts, and the thief takes a bite. */
const burst = (at: number): Clips => ({
  idle: {
    loop: true,
    tracks: {
      "": {
        scale: [
          [0, 0.2],
          [at, 0.2],
          [at + 0.35, 1, "quadOut"],
          [at + 1.3, 1.08],
          [7, 1.08],
        ],
        opacity: [
          [0, 0],
          [at, 0],
          [at + 0.05, 255],
          [at + 0.7, 255],
          [at + 1.3, 0],
          [7, 0],
        ],
      },
    },
  },
});
/**
 * Two turns of 9 degrees between seconds 4 and 4.65, then rest until 6. It starts and ends at 0,
 * so the loop does not jump. The rockets loop over 7 seconds, so the two fall together again only
 * after 42.
 */
const peck: Clips = {
  idle: {
    loop: true,
    tracks: {
      "": {
        angle: [
          [0, 0],
          [4, 0],
          [4.15, 9, "quadOut"],
          [4.3, 0],
          [4.45, 9],
          [4.65, 0],
          [6, 0],
        ],
      },
    },
  },
};

/**
 * The badge hangs so that its lower edge meets the figure's: with a height of 276 it starts at 276
 * - 132 = 144. The figure is 30 narrower than the scoop. The badge starts hidden, as a scoop shows
 * either a player or a guild.
 */
export const scoopKids = (place: number, w = 0, tall = 0) => ({
  ball: sprite(`tex/ranks/scoop${place as 1 | 2 | 3}`, { bottom: 0 }),
  who: figure({ top: 0, w: w - 30, h: tall }),
  badge: unionBadge(132, { top: tall - 132, hidden: true }),
});
/** Where a place's middle and top are, how large it is, and how tall whoever stands there. */
const scoop = (place: number, [x, top, w, h, tall]: [number, number, number, number, number]) =>
  piece("Scoop", { left: x - w / 2, top, w, h, clips: wobble } as Place, scoopKids(place, w, tall));

/**
 * The medal stands above the plate, from -92 to -10, so it needs free room there. The number goes
 * into the picture names as well; the cast checks nothing at run time, so only 1, 2 and 3 may be
 * passed.
 */
export const scorePlateKids = (place: number) => ({
  _plate: box({ pic: `tex/ui/arena/plate${place as 1 | 2 | 3}`, left: 0, right: 0, top: 0, bottom: -4 }, {}),
  _cap: box(
    { top: -92, w: 80, h: 82 },
    {
      _metal: sprite(`tex/ui/arena/medal${place as 1 | 2 | 3}`, { w: "fill", h: "fill" }),
      _n: label(String(place), "levelOnCard"),
    },
  ),
  name: label("", "body", { left: 10, right: 10, top: 8, fit: "shrink" }),
  score: label("", "value", { left: 10, right: 10, bottom: 8, fit: "shrink" }),
});
/**
 * `x` is the middle of the plate. Place 2 spans 42 to 238, place 1 spans 250 to 470 and place 3
 * spans 482 to 678, which leaves gaps of 12; a wider plate needs its neighbours moved.
 */
const scorePlate = (place: number, x: number, w: number) =>
  piece("ScorePlate", { left: x - w / 2, top: 596, w, h: 88 }, scorePlateKids(place));

/** The evening sky with all of it, 720 by 766. */
export const sundae = (o: Place = {}) =>
  box(
    { w: 720, h: 766, ...o },
    {
      _sky: sprite("tex/ranks/sky", { left: 0, top: 0 }),
      _left: box(
        { left: 2, top: 100, w: 180, h: 180, clips: burst(0.6), play: "idle" },
        { _r: sprite("tex/ranks/rocket1") },
      ),
      _right: box(
        { right: 0, top: 58, w: 180, h: 180, clips: burst(3.2), play: "idle" },
        { _r: sprite("tex/ranks/rocket2") },
      ),
      scoop2: scoop(2, [134, 240, 244, 372, 212]),
      scoop3: scoop(3, [574, 246, 240, 372, 200]),
      scoop1: scoop(1, [360, 128, 313, 462, 276]),
      _bowl: sprite("tex/ranks/bowl", { left: 0, top: 460 }),
      _thief: box(
        { left: 552, top: 386, w: 168, h: 180, clips: peck, play: "idle" },
        { _t: sprite("tex/ranks/thief") },
      ),
      plate2: scorePlate(2, 140, 196),
      plate3: scorePlate(3, 580, 196),
      plate1: scorePlate(1, 360, 220),
    },
  );
