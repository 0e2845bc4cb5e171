// Chili Lilly: hot from head to toe.
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { at, curls, flat, oval, shape, stroke } from "../characters/shapes";
import { emoji } from "../symbols";

export const lilly: Person = {
  skin: "#FF9C7E",
  eyes: "wide",
  brow: "worry",
  mouth: "o",
  noEars: true,
  iris: "#2E8B2B",
  body: { shoulders: 20, belly: 25, height: 52, colour: P.green, leg: 16 },
  pants: P.green,
  shoe: P.red,
  sleeveColour: P.green,
  hairBack: () =>
    at(-62, 2, -20, shape(curls(0, 0, 15, 12, 7), P.white, { line: 5, dark: [2, 3] })) +
    at(66, -4, 20, shape(curls(0, 0, 17, 13, 7), P.white, { line: 5, dark: [2, 3] })),
  hat: () =>
    shape(
      "M-48,18C-62,-30 -46,-66 -8,-74C16,-80 30,-96 26,-118C50,-104 58,-78 46,-58C58,-34 58,-8 48,18C46,-10 36,-24 4,-26C-30,-28 -46,-12 -48,18Z",
      P.red,
      { dark: [8, 5], light: [4, 4], inside: stroke("M-36,-28C-34,-48 -20,-58 0,-60", 6, "#FF9C8A") },
    ) + shape("M14,-112Q20,-132 40,-134L42,-124Q34,-122 34,-108Z", P.green, { dark: [2, 2] }),
  wear: (v) => (v.back ? "" : flat(oval(3, -30, 8, 8), P.yellow)),
  tool: () => at(0, -20, 20, emoji("hot-pepper", 56, 4)),
  stand: { near: [-56, -80], far: [56, 96], tool: -10, head: -3 },
};
