// Munchy Max: a burger on his head, and a dumpling between his chopsticks.
import { cap } from "../characters/head";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { short } from "../characters/props";
import { at, box, flat, oval, shape, stroke } from "../characters/shapes";
import { emoji } from "../symbols";

const sesame = "M-24,-70l6,-3M-6,-80l7,-1M14,-76l6,3M28,-62l5,4M-10,-64l6,-1M10,-62l6,1";

export const max: Person = {
  skin: "#FFC79A",
  eyes: "happy",
  brow: "up",
  mouth: "big",
  iris: "#6B4A2E",
  details: (v) => flat(oval(v.on(34).x, 24, 4, 3), "#D9342B") + flat(oval(v.on(-30).x, 26, 2.4), "#FFF6DA"),
  body: { shoulders: 28, belly: 42, height: 52, colour: P.teal, leg: 20, arm: 18 },
  pants: "#6B7FA8",
  shoe: P.red,
  sleeve: 0.45,
  sleeveColour: P.teal,
  hair: (v) => cap(v.yaw, "#8A4A2C", short, { radius: 45, top: 42 }),
  hat: () =>
    shape(
      "M-52,-24Q-58,-30 -50,-36H50Q58,-30 52,-24Q44,-12 34,-22Q24,-10 12,-20Q0,-8 -12,-20Q-24,-10 -34,-22Q-44,-12 -52,-24Z",
      P.green,
      { dark: [2, 3] },
    ) +
    shape(box(-52, -46, 104, 14, 7), "#8A4A3A", { dark: [2, 2] }) +
    shape("M-50,-46L-30,-46L-18,-34L-4,-46H50V-52H-50Z", P.yellow, { line: 4, plain: true }) +
    shape("M-54,-50C-58,-84 -30,-100 0,-100C30,-100 58,-84 54,-50Q0,-44 -54,-50Z", "#E9A04C", { dark: [6, 5] }) +
    stroke(sesame, 6, "#FFF1C4"),
  wear: (v) =>
    v.back
      ? ""
      : flat("M-17,-60L-9,-30H15L21,-60Z", P.white) +
        flat("M-34,-34H40V40H-34Z", P.white) +
        at(3, -14, 0, emoji("steaming-bowl", 34, 3)),
  tool: () =>
    stroke("M-3,14L-9,-62M5,14L7,-62", 8) +
    stroke("M-3,14L-9,-62M5,14L7,-62", 3, "#E0705A") +
    at(-2, -66, -8, emoji("dumpling", 44, 4)),
  stand: { near: [-110, -30], far: [58, 80], tool: -6, head: 3, lean: -2 },
};
