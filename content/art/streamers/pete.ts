// Psst Pete: a woolly hat down to his whispers.
import { cap } from "../characters/head";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { short } from "../characters/props";
import { curls, shape, starPath, stroke } from "../characters/shapes";

export const pete: Person = {
  skin: P.tan,
  eyes: "open",
  brow: "up",
  mouth: "o",
  iris: "#5C4A2E",
  body: { shoulders: 21, belly: 23, height: 54, colour: "#8FB86A", leg: 16 },
  pants: "#6B7FA8",
  shoe: P.orange,
  sleeveColour: "#8FB86A",
  hair: (v) => cap(v.yaw, "#5A4A6E", short, { radius: 45, top: 42 }),
  hat: () =>
    shape("M-47,-14C-50,-56 -26,-72 0,-72C26,-72 50,-56 47,-14Q0,-30 -47,-14Z", P.yellow, {
      dark: [6, 5],
      inside: stroke("M-24,-70V-20M0,-76V-20M24,-70V-20", 4, "#D98A0B"),
    }) +
    shape("M-50,-10Q0,-28 50,-10V-26Q0,-42 -50,-26Z", "#FFDf7A", { dark: [2, 3] }) +
    shape(curls(0, -76, 12, 11, 8), P.white, { dark: [2, 2] }),
  tool: () =>
    stroke("M0,10V-16", 12) +
    stroke("M0,10V-16", 5, P.steel) +
    shape(starPath(0, -36, 30, 14, 0.84), "#9A8BA6", {
      dark: [6, 6],
      inside: stroke("M-12,-44l5,7M4,-52l2,8M14,-36l-7,3M-4,-27l4,6", 4, "#C9BDD2"),
    }),
  stand: { near: { to: [-4, -22], side: 1 }, far: { to: [40, -50], side: -1 }, tool: 2, head: -4 },
};
