/*
 * Describes a character with a round sign and a row of ducklings at her side. The row can go into
 * one of two layers, behind or before the figure, and the view decides which one gets it. Coat,
 * sleeves and hair are set once and seen from both sides, while the badge, the straps and the zip
 * vanish when `v.back` is true.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person, View } from "../person";
import { visor } from "../props";
import { at, box, f, flat, INK, oval, shape, stroke } from "../shapes";

const COAT = "#D6E34A";

/**
 * The feet end at y 0, the point that `at` places, so ducklings of size 0.9 and 1 stand on one
 * ground line. The beak points right, towards the figure when the row is on the left.
 */
const duckling = (x: number, size: number) =>
  at(
    x,
    0,
    0,
    stroke("M-4,-4V0M4,-4V0", 4) +
      shape("M-16,-16Q-10,-14 -4,-18C12,-22 16,-2 2,-2C-10,-2 -14,-8 -16,-16Z", P.yellow, { line: 5, dark: [2, 2] }) +
      shape(oval(7, -25, 9, 9), P.yellow, { line: 5, dark: [2, 2] }) +
      flat("M14,-27L24,-23L14,-20Z", P.orange) +
      stroke("M15,-27L24,-23L15,-20", 3) +
      flat(oval(9, -27, 2, 2.6), INK),
    size,
  );
/** Behind her waits the only traffic that she never stops. */
const ducklings = (v: View) =>
  `<g transform="scale(${v.back ? -1 : 1} 1)">${duckling(-98, 0.9) + duckling(-74, 0.9) + duckling(-48, 1)}</g>`;

export const lollipop: Person = {
  iris: "#3E7F5A",
  details: (v) =>
    stroke(`M${f(v.on(-46).x)},15q3,5 8,6M${f(v.on(36).x)},15q-3,5 -8,6`, 2.2, "#C9794A") +
    [-40, 40].map((a) => flat(oval(v.on(a).x, 20, 2), "#E0605A")).join(""),
  skin: P.skin,
  brow: "bold",
  mouth: "smile",
  browColour: "#9A5A34",
  body: { shoulders: 25, belly: 34, height: 56, colour: COAT, hem: 14, leg: 17 },
  pants: P.navy,
  shoe: P.black,
  sleeveColour: COAT,
  glove: P.white,
  noEars: true,
  // Both bunches sit at 108 degrees, past the side of the head. Each asks the view for its own x,
  // so they shift separately when the head turns.
  hairBack: (v) => [-1, 1].map((side) => shape(oval(v.on(side * 108, 46).x, 18, 14, 18), "#C9743C")).join(""),
  hair: (v) =>
    cap(
      v.yaw,
      "#C9743C",
      [
        [-180, 30],
        [-110, 34],
        [-84, 26],
        [-66, 0],
        [-30, -14],
        [10, -10],
        [44, -15],
        [68, 2],
        [84, 26],
        [110, 34],
      ],
      { radius: 45, top: 46, round: true },
    ),
  hat: (v) =>
    shape("M-42,-26C-62,-44 -50,-66 0,-66C50,-66 62,-44 42,-26Q0,-38 -42,-26Z", P.navy, {
      inside: flat("M-70,-42Q0,-54 70,-42V-20H-70Z", P.yellow),
    }) +
    (v.back ? "" : shape(oval(v.on(0).x, -48, 8, 9), P.white, { line: 4, plain: true })) +
    visor(v, P.navy, -22),
  wear: (v) =>
    flat("M-60,-22H60V-12H-60ZM-60,-2H60V6H-60Z", P.white) +
    (v.back ? "" : flat("M-20,-60h9v40h-9zM16,-60h9v40h-9z", P.white) + stroke("M3,-54V20", 3, "#98A324")),
  // The red bars reach from -9 to 9 across a pole that is only 10 wide, so they must stay in
  // `inside`, not become pieces of their own. The disc comes after the pole and covers its top
  // end.
  tool: () =>
    shape(box(-5, -66, 10, 94, 4), P.white, {
      line: 5,
      plain: true,
      inside: flat("M-9,-50H9V-34H-9ZM-9,-18H9V-2H-9ZM-9,14H9V30H-9Z", P.red),
    }) +
    shape(oval(0, -96, 36), P.red, { dark: [6, 6], inside: stroke(oval(0, -96, 29), 4, P.white) }) +
    flat(
      "M-12,-84C-20,-94 -20,-98 -16,-99L-11,-94V-112Q-8,-116 -5,-112V-102V-116Q-2,-120 1,-116V-102V-114Q4,-118 7,-114V-100V-108Q10,-112 13,-108V-90Q12,-76 0,-76Q-8,-76 -12,-84Z",
      P.white,
    ),
  // For a given view just one of this pair returns the row, and the other stays empty; with both
  // filled it would be drawn twice. From behind, `ducklings` also mirrors itself, so the one at
  // -98 moves to 98.
  behind: (v) => (v.back ? "" : ducklings(v)),
  before: (v) => (v.back ? ducklings(v) : ""),
  stand: { near: [-58, -66], far: [58, 74], tool: -12, farTool: 0, lean: 1, head: 2 },
};
