/*
 * Describes a tall, thin character with a top hat, a wand and a bunch of balloons. `balloon` draws
 * one string and one balloon, and `tool` calls it four times from the same origin, which makes the
 * strings meet in the hand. Shirt front and bow tie return nothing from behind, while hat, wand
 * and balloons ignore the view.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { at, f, flat, INK, oval, shape, stroke } from "../shapes";

/**
 * The string leaves 0,0 and ends 26 below the balloon's centre, bending through a point near the
 * hand: for -8,-84 that is -2.4,-42 on the way to -8,-58. `turn` tilts only the balloon, which is
 * painted after the string and over its end.
 */
const balloon = (x: number, y: number, colour: string, turn: number) =>
  stroke(`M0,0Q${x * 0.3},${y * 0.5} ${x},${y + 26}`, 2.5) +
  at(
    x,
    y,
    turn,
    shape("M0,27C-20,18 -22,-4 -20,-10C-16,-28 16,-28 20,-10C22,-4 20,18 0,27L5,33H-5L0,27Z", colour, {
      dark: [4, 3],
      light: [0, 0],
    }) + flat(oval(-8, -12, 4, 6), P.white, 0.7),
  );

export const magician: Person = {
  iris: "#4A90E2",
  details: (v) =>
    flat(oval(v.on(40).x, 18, 2.2), INK) +
    shape(`M${f(v.on(2).x - 4)},31Q${f(v.on(2).x)},29 ${f(v.on(2).x + 4)},31L${f(v.on(2).x)},39Z`, "#3A2A3A", {
      line: 0,
      plain: true,
    }),
  skin: P.skin,
  brow: "up",
  eyes: "wink",
  mouth: "smirk",
  body: { shoulders: 18, belly: 17, height: 62, colour: "#7A3FA8", leg: 14, arm: 13 },
  legLength: 52,
  pants: P.black,
  shoe: P.black,
  armLength: 23,
  glove: P.white,
  hair: (v) => cap(v.yaw, "#6A5080", short, { radius: 44, top: 44 }),
  beard: (v) => {
    // Both halves of the moustache are offsets from this one x, so it slides over the face without
    // changing shape. They are uneven on purpose of the curve: 20 to the right, 25 to the left.
    const m = v.on(0, 40).x;
    return stroke(
      `M${f(m)},17Q${f(m + 7)},14 ${f(m + 12)},18Q${f(m + 20)},22 ${f(m + 20)},13M${f(m)},17Q${f(m - 8)},14 ${f(m - 14)},19Q${f(m - 24)},24 ${f(m - 25)},14`,
      5.5,
      "#3A2A3A",
    );
  },
  hat: () =>
    at(
      -4,
      -24,
      -8,
      shape("M-30,0L-35,-52Q0,-62 35,-52L30,0Z", P.black, { inside: flat("M-50,-16H50V-2H-50Z", P.red) }) +
        shape(oval(0, 0, 50, 9), P.black, { dark: [2, 3] }),
    ),
  wear: (v) => (v.back ? "" : flat("M-10,-64L4,-16L18,-64Z", P.white)),
  over: (v) => (v.back ? "" : shape("M4,-50L-8,-57V-43ZM4,-50L16,-57V-43Z", P.red, { line: 3, plain: true })),
  farTool: () => stroke("M0,10L0,-40", 9) + stroke("M0,10L0,-40", 3, P.white),
  tool: () =>
    balloon(-8, -84, P.blue, -12) +
    balloon(22, -96, P.yellow, 10) +
    balloon(-30, -50, P.green, -26) +
    balloon(6, -54, P.pink, 0),
  stand: {
    near: [-74, 10],
    far: [50, 60],
    tool: 0,
    farTool: 30,
    lean: -3,
    head: 5,
    nearLeg: [-7, 2],
    farLeg: [18, -10],
  },
};
