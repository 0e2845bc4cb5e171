// Late Nate: a nightcap, headphones, and a microphone that has heard it all.
import { cap } from "../characters/head";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { short } from "../characters/props";
import { box, curls, f, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { phones } from "./phones";

export const nate: Person = {
  skin: "#D79A6B",
  eyes: "sleepy",
  brow: "calm",
  browColour: "#EDE6EF",
  browWidth: 6,
  mouth: "soft",
  iris: "#4A6FB5",
  nose: "big",
  noEars: true,
  details: (v) =>
    flat(oval(v.on(-26).x, 19, 9, 3.4), "#8A5A80", 0.35) + flat(oval(v.on(26).x, 19, 9, 3.4), "#8A5A80", 0.35),
  body: { shoulders: 25, belly: 27, height: 56, colour: "#5C6FC4", leg: 17 },
  pants: "#5C6FC4",
  shoe: P.pink,
  sleeveColour: "#5C6FC4",
  hair: (v) => cap(v.yaw, "#E4DEE6", short, { radius: 45, top: 44 }),
  beard: (v) =>
    shape(
      `M${f(v.on(-46).x)},16Q${f(v.on(0).x)},22 ${f(v.on(46).x)},16Q${f(v.on(40).x)},42 ${f(v.on(0).x)},44Q${f(v.on(-40).x)},42 ${f(v.on(-46).x)},16Z`,
      "#EDE6EF",
      { line: 4, dark: [3, 3] },
    ) + stroke(`M${f(v.on(0).x - 8)},27q8,6 16,0`, 4.5),
  hat: (v) =>
    shape(
      "M-46,-18C-48,-58 -18,-78 12,-80C54,-84 84,-54 86,-12Q76,-10 70,-14C66,-40 58,-50 42,-46Q46,-30 46,-18Q0,-32 -46,-18Z",
      "#7B62D9",
      {
        dark: [6, 5],
        inside:
          flat(starPath(-18, -46, 9, 5, 0.5), P.yellow) +
          flat(starPath(16, -60, 8, 5, 0.5), P.yellow) +
          flat(starPath(58, -56, 7, 5, 0.5), P.yellow),
      },
    ) +
    shape("M-50,-16Q0,-34 50,-16V-29Q0,-46 -50,-29Z", P.cream, { dark: [2, 3] }) +
    shape(curls(80, -4, 12, 12, 8), P.cream, { dark: [2, 3] }) +
    phones(v, P.orange),
  wear: (v) =>
    v.back
      ? ""
      : stroke("M3,-56V30", 4, "#3A4A86") +
        [-34, -18, -2].map((y) => flat(oval(9, y, 3.6), P.cream)).join("") +
        flat(starPath(-15, -22, 7, 5, 0.5), P.yellow) +
        flat(starPath(22, -34, 6, 5, 0.5), P.yellow),
  tool: () =>
    stroke("M0,10V-22", 13) +
    stroke("M0,10V-22", 5, P.steel) +
    shape(box(-16, -66, 32, 44, 15), P.steel, {
      dark: [4, 4],
      inside: stroke("M-20,-54H20M-20,-45H20M-20,-36H20", 4, "#7C8894") + flat("M-4,-70H4V-20H-4Z", "#EEF3F6"),
    }),
  stand: { near: { to: [-26, -22], side: 1 }, far: [60, 84], tool: -8, head: 5, lean: 2 },
};
