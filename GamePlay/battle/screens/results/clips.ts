// How those who were there take the end of a battle: they come, and go on for as long as the dialog stays.
import type { Clips, Moment } from "#engine/clip";

/** Pops up from behind the shop's roof. */
const up = (from: number) => ({
  y: [
    [from, -180],
    [from + 0.22, 34, "quadOut"],
    [from + 0.36, 0, "quadIn"],
  ] as const satisfies Moment[],
  opacity: [
    [from, 0],
    [from + 0.06, 255],
  ] as const satisfies Moment[],
});
/** One hop in a round of 1.8 s. */
const hop = (from: number, height: number) => ({
  y: [
    [0, 0],
    [from, 0],
    [from + 0.18, height, "quadOut"],
    [from + 0.36, 0, "quadIn"],
    [1.8, 0],
  ] as const satisfies Moment[],
});
export const cheer: Clips = {
  appear: { tracks: { middle: up(0.15), left: up(0.3), right: up(0.4) } },
  idle: { loop: true, tracks: { middle: hop(0, 26), left: hop(0.5, 18), right: hop(0.8, 18) } },
};

/** Knocked over as the other one lands. */
const fall = (angle: number) => ({
  y: [
    [0.4, 0],
    [0.5, 30, "quadOut"],
    [0.65, 0, "quadIn"],
  ] as const satisfies Moment[],
  angle: [
    [0.4, 0],
    [0.65, angle, "quadOut"],
  ] as const satisfies Moment[],
});
const sigh = (angle: number) => ({
  angle: [
    [0, angle],
    [0.9, angle * 1.3, "sineInOut"],
    [1.8, angle, "sineInOut"],
  ] as const satisfies Moment[],
});
export const gloat: Clips = {
  appear: {
    tracks: {
      middle: {
        y: [
          [0.1, 420],
          [0.4, 0, "quadIn"],
          [0.48, 20, "quadOut"],
          [0.56, 0, "quadIn"],
        ],
        opacity: [
          [0.1, 0],
          [0.2, 255],
        ],
      },
      left: fall(12),
      right: fall(-12),
    },
  },
  idle: {
    loop: true,
    tracks: {
      // Shakes with laughter, then enjoys the view.
      middle: {
        y: [
          [0, 0],
          [0.09, 9],
          [0.18, 0],
          [0.27, 9],
          [0.36, 0],
          [0.45, 9],
          [0.54, 0],
          [1.8, 0],
        ],
      },
      left: sigh(12),
      right: sigh(-12),
    },
  },
};
