// The wish bakery: every wish is a doughnut, every help frosts a piece of it. Greedy Beak only ate the hole.
import { pigeon } from "../characters/enemies/pigeon";
import { barber } from "../characters/heroes/barber";
import { student } from "../characters/heroes/student";
import { at, box, curls, f, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import { qualities } from "../colours";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const frostings = ["#FF8FB4", "#7CC8F5", "#FFD34D", "#B58CF0", "#8CDB7A", "#FF8A5C"];
const sprinkles = ["#FFFFFF", "#F0433A", "#FFE483", "#5AA9F2"];

const dough =
  flat(oval(3, 10, 82, 78), INK, 0.2) +
  shape(oval(0, 0, 82, 78), "#E9A650", { dark: [6, 8], light: [4, 4] }) +
  stroke(oval(0, 0, 60, 56), 4, "#D08C38", 0.6);
const coat = (colour: string) =>
  shape(curls(0, -2, 63, 60, 13, 0.5), colour, { line: 5, dark: [4, 5], light: [3, 3] }) +
  Array.from({ length: 14 }, (_, i) => {
    const a = i * 0.449 + 0.2;
    const r = i % 2 ? 58 : 50;
    return at(f(r * Math.cos(a)), f(r * Math.sin(a)), i * 53, stroke("M-4,0H4", 5, sprinkles[i % 4]!));
  }).join("");
const ring = (svg: string) => (): Drawing => ({ svg, x: -92, y: -92, w: 184, h: 184 });

const eaten =
  dough +
  coat(frostings[0]!) +
  shape(curls(2, 0, 40, 37, 9, 0.5), "#C9F0E6", { line: 5, plain: true, inside: rays(0, 0, 10, "#DDF7EF", 1, 60) });
const crumbs = [
  [470, 398, 5],
  [486, 404, 4],
  [456, 405, 5],
  [498, 396, 4],
] as const;
const bakery = (): Drawing => ({
  svg:
    flat("M0,0H720V460H0Z", "#7CCBC4") +
    Array.from({ length: 48 }, (_, i) =>
      (i + Math.floor(i / 8)) % 2 ? flat(box((i % 8) * 90, Math.floor(i / 8) * 78, 90, 78, 2), "#86D2CB") : "",
    ).join("") +
    flat(oval(360, 300, 230, 160), "#C9F0E6") +
    rays(360, 300, 18, "#DDF7EF", 1, 158) +
    who(student, [232, 426, 1.12], {}, { mouth: "o", eyes: "wide" }) +
    who(barber, [104, 428, 1.12], {}, { mouth: "o", eyes: "wide" }) +
    at(404, 324, 0, eaten, 1.14) +
    crumbs.map(([x, y, r]) => flat(oval(x, y, r), "#D08C38") + stroke(oval(x, y, r), 2.5)).join("") +
    beast(pigeon, [566, 424, 1.1], { open: 1 }) +
    spark(470, 250, 11, "#FFFFFF") +
    shape("M-20,412H740V448H-20Z", "#C98845", { line: 6, dark: [0, 8], light: [0, 5] }),
  w: 720,
  h: 452,
});
const wall = (): Drawing => ({
  svg: flat("M0,0H96V96H0Z", "#F9D9CF") + flat("M0,0H48V96H0Z", "#F7D0C5"),
  w: 96,
  h: 96,
});

export default {
  "tex/wish/bakery": bakery,
  "tex/wish/wall": wall,
  "tex/wish/dough": ring(dough),
  // What is wished for lies in the hole, on the colour of its quality.
  ...Object.fromEntries(
    qualities.map(({ tile }, i) => [
      `tex/wish/hole/${i + 1}`,
      (): Drawing => ({
        svg: shape(oval(0, 0, 40), tile, { line: 5, plain: true, inside: flat(oval(0, -4, 30), "#FFFFFF", 0.28) }),
        x: -44,
        y: -44,
        w: 88,
        h: 88,
      }),
    ]),
  ),
  ...Object.fromEntries(frostings.map((colour, i) => [`tex/wish/frosting/${i + 1}`, ring(coat(colour))])),
} satisfies Pictures;
