// Bargain Bea: a crown of price tags, and a megaphone for the last offer.
import { cap } from "../characters/head";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";

const tag = (x: number, y: number, turn: number, c: string, k = 1) =>
  at(
    x,
    y,
    turn,
    shape("M-13,4V-26L0,-40L13,-26V4Z", c, {
      line: 5,
      dark: [2, 3],
      light: [1, 1],
      inside: stroke("M6,-18L-6,0", 3.5, P.white) + flat(oval(-5, -15, 3), P.white) + flat(oval(6, -3, 3), P.white),
    }) + flat(oval(0, -28, 3.4), INK),
    k,
  );

export const bea: Person = {
  skin: P.pale,
  eyes: "lash",
  brow: "up",
  browColour: "#8E2A5C",
  mouth: "big",
  iris: "#2E8B2B",
  noEars: true,
  details: (v) => flat(oval(v.on(36).x, 21, 2.2), INK),
  body: { shoulders: 20, belly: 30, height: 52, colour: P.red, hem: 14, leg: 15 },
  pants: P.pale,
  shoe: P.yellow,
  sleeveColour: P.red,
  glove: P.white,
  hairBack: (v) => shape(`M-50,-10C-62,20 -56,44 -40,44H${v.back ? 40 : 38}C56,44 62,20 50,-10Z`, "#D23C86", {}),
  hair: (v) =>
    cap(
      v.yaw,
      "#EE5FA0",
      [
        [-180, 30],
        [-110, 34],
        [-84, 24],
        [-66, 4],
        [-40, -8],
        [-14, -20],
        [10, -14],
        [40, -4],
        [66, 6],
        [84, 24],
        [110, 30],
      ],
      { radius: 46, top: 48, round: true },
    ),
  hat: () =>
    shape("M-36,-34C-52,-66 -40,-92 -16,-96C-6,-112 26,-112 34,-94C54,-84 52,-54 38,-34Q0,-46 -36,-34Z", "#EE5FA0", {
      dark: [7, 6],
      inside: stroke("M-24,-44C-30,-70 -14,-86 8,-84M2,-50C-4,-66 10,-74 26,-68", 5, "#FFB0D2"),
    }) +
    tag(-32, -38, -22, P.yellow) +
    tag(32, -38, 22, P.yellow) +
    tag(0, -42, 0, P.yellow, 1.25) +
    shape("M-42,-28Q0,-44 42,-28V-40Q0,-56 -42,-40Z", "#F2A01F", { line: 5, dark: [2, 3] }) +
    [-22, 0, 22].map((x) => flat(oval(x, -42 + Math.abs(x) * 0.2, 4), x ? "#7BE0F5" : P.red)).join(""),
  wear: (v) =>
    v.back
      ? ""
      : flat("M-12,-60L4,-34L20,-60Z", P.white) +
        flat("M-50,-12H50V-4H-50Z", P.yellow) +
        flat("M-50,6H50V20H-50Z", "#FF8F7F"),
  tool: () =>
    at(
      0,
      -4,
      0,
      shape("M-10,-8H8V12H-10Z", P.white, { dark: [2, 2] }) +
        shape("M8,-10L52,-36V38L8,12Z", P.yellow, { dark: [3, 5] }) +
        shape(oval(52, 1, 10, 38), "#FFE483", { dark: [2, 3] }) +
        flat(oval(53, 1, 4, 24), "#B46A05") +
        shape(box(-20, -8, 12, 20, 4), P.red, { dark: [2, 2] }),
    ),
  stand: { near: [-100, -60], far: [50, 110], tool: 176, lean: -3, head: -5 },
};
