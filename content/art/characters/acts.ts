// What enemies do, in the same motions as people.
import { type Act, resting } from "./creature";
import { fall, impact, type Motion, room, type Side, step } from "./motions";
import { rad } from "./shapes";

/**
 * Each motion gives only what differs from rest; actsOf fills in the remainder. A negative strike
 * draws back, a positive one hits.
 */
const acts: Record<Motion, (side: Side) => Partial<Act>[]> = {
  idle: () => [0, 0.5, 1, 0.5].map((b) => ({ y: -2.4 * b, open: 0.25 * b, stride: 0.2 * b })),
  walk: (side) =>
    [0, 1, 2, 3, 4, 5].map((i) => {
      // Six frames of 60 degrees make one full stride. The feet get opposite signs, and the
      // absolute cosine lifts the body twice per round.
      const [sin, cos] = [Math.sin(rad(i * 60)), Math.cos(rad(i * 60))];
      return {
        near: step(side, sin * 0.8, cos),
        far: step(side, -sin * 0.8, -cos),
        y: -Math.abs(cos) * 5,
        lean: sin * 5,
        stride: sin,
      };
    }),
  attack: (side) =>
    [-0.6, -1, 1, 0.8, 0.2].map((strike) => ({
      strike,
      open: Math.max(0, strike),
      lean: strike * (strike > 0 ? 13 : 15) * room(side),
      x: strike * 10 * room(side),
      y: strike > 0.5 ? 0 : -3,
    })),
  // The lists inside are read by frame, so they need as many entries as there are strikes. The
  // glow below grows from 56 to 80 and is gone in the last frame.
  skill: (side) =>
    [-0.5, -1, -1, 1, 0.3].map((strike, i) => ({
      strike,
      open: [0, 0.3, 0.6, 1, 0.4][i]!,
      lean: [2, -5, 5, 6, 0][i]! * Math.max(room(side), 0.5),
      y: [3, -2, -6, -10, 0][i]!,
      under:
        i < 4
          ? `<ellipse rx="${56 + i * 8}" ry="${17 + i * 3}" fill="#FF5A4A" fill-opacity=".4" stroke="#FFB199" stroke-width="5"/>`
          : "",
    })),
  hurt: (side) => [
    {
      lean: -15 * room(side),
      x: -9 * room(side),
      strike: -0.4,
      open: 0.5,
      mood: "hurt",
      over: side === "side" ? impact(44, -96, 26) : impact(46, -138, 26),
    },
    { lean: -7 * room(side), x: -4 * room(side), strike: -0.2, open: 0.2, mood: "hurt" },
  ],
  // Built on the falls of people; the heights here cover three frames, so `fall` must not have
  // more.
  die: () =>
    fall.map((q, i) => ({
      ...q,
      x: q.x * 0.8,
      y: [-6, -26, -50][i]!,
      strike: i < 2 ? -0.8 : 0,
      open: 0.3,
      near: [-20, 10],
      far: [20, -10],
      mood: i === 2 ? "out" : "hurt",
    })),
};

/**
 * The order matters: what the motion sets has to overwrite the resting values.
 */
export const actsOf = (motion: Motion, side: Side): Act[] => acts[motion](side).map((a) => ({ ...resting, ...a }));
