// Greedy Beak has a seat in the front row, and eats what misses.

import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { popcorn } from "../characters/guns/stall";
import { at, box, flat, INK, oval, stroke } from "../characters/shapes";
import { C } from "../colours";
import { rect } from "../svg";
import { text } from "../text";
import { painted } from "../words";
import type { Frame } from "./effects";

/** It looks at the road, which is on its right. */
const bird = (open: number, stride = 0) =>
  at(0, 0, 0, drawCreature(pigeon, { ...resting, open, stride }, "side", true), 0.52);
/** A bite flies in; then it is chewed. */
const flight = [
  [96, -150],
  [84, -128],
  [70, -104],
  [56, -84],
] as const;
const chewing = [0.1, 0.7, 0.1, 0.7, 0.1, 0, 0, 0, 0, 0];
export const gourmet: Frame[] = [
  ...flight.map(
    ([x, y], i) =>
      () =>
        bird(i / 3, -0.3) + popcorn(x, y, 1.1),
  ),
  ...chewing.map((open) => () => bird(open, open / 2)),
];

const LEGS = "M-24,0L-18,-56M24,0L18,-56";
export const seat: Frame = () => {
  const [first = "", second = ""] = painted("贵宾 前排").split(" ");
  return (
    flat(oval(0, 0, 34, 7), INK, 0.22) +
    stroke(LEGS, 11) +
    stroke(LEGS, 4, C.woodLight) +
    flat(box(-42, -72, 84, 56, 8), INK) +
    rect(-37, -67, 74, 46, 5, "#3F5B4A") +
    at(0, -55, 0, text(first, { size: 20, fill: "#FFF4DC", room: 66 })) +
    at(0, -33, 0, text(second, { size: 20, fill: "#FFE483", room: 66 }))
  );
};
