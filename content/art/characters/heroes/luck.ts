/*
 * Describes a character with a wheel of fortune standing beside them and a die in the hand. The
 * wheel is computed from the list of colours: `edge` turns a field number into a point, and
 * `wheel` joins such points into wedges, spokes and pins. As with a prop on the ground, it goes
 * into the behind layer from the front and the before layer from the back, on the opposite side.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person, View } from "../person";
import { at, box, f, flat, oval, rad, shape, stroke } from "../shapes";

/**
 * The length of this list sets the angle of a field, so eight colours give 45 degrees each and a
 * ninth would give 40 with no other edit. The pins follow too, half a field on: 22.5, 67.5 and so
 * forth.
 */
const fields = [P.red, P.yellow, P.blue, P.white, P.green, P.yellow, P.pink, P.white];
const R = 48;
/**
 * Field 0 starts at the top and the count runs clockwise: edge(0, 48) is 0,-48 and edge(2, 48) is
 * 48,0. edge(8, r) meets edge(0, r) again, so `i + 1` needs no wrap. Wedges use 60 instead of R
 * because their outer side is straight: its middle lies 55.4 from the centre, still past the rim,
 * while at 48 it would fall short at 44.3.
 */
const edge = (i: number, r: number) => {
  const a = rad((360 * i) / fields.length - 90);
  return `${f(Math.cos(a) * r)},${f(Math.sin(a) * r)}`;
};
/** One field says that nobody wins. It has worn off long ago. */
const wheel = (v: View) =>
  `<g transform="translate(${v.back ? 74 : -74} 0) scale(${v.back ? -1 : 1} 1)">` +
  stroke("M0,-74L-24,-4M0,-74L24,-4", 14) +
  stroke("M0,-74L-24,-4M0,-74L24,-4", 6, P.wood) +
  at(
    0,
    -84,
    10,
    shape(oval(0, 0, R), P.white, {
      dark: [6, 6],
      inside:
        fields.map((colour, i) => flat(`M0,0L${edge(i, 60)}L${edge(i + 1, 60)}Z`, colour)).join("") +
        stroke(fields.map((_, i) => `M0,0L${edge(i, R)}`).join(""), 2.5),
    }) +
      fields
        .map((_, i) =>
          at(0, 0, (360 * (i + 0.5)) / fields.length, shape(oval(0, -R, 4.5), P.yellow, { line: 4, plain: true })),
        )
        .join("") +
      shape(oval(0, 0, 10), P.yellow, { line: 5, dark: [2, 2] }),
  ) +
  shape("M-10,-148H10L0,-124Z", P.red, { line: 5, dark: [1, 1] }) +
  "</g>";

/** Loaded with nothing but hope. */
export const die = (size: number) =>
  shape(box(-size / 2, -size / 2, size, size, size / 5), P.white, { line: 5, dark: [4, 4] }) +
  [-1, 0, 1].map((i) => flat(oval((i * size) / 4.4, (i * size) / 4.4, size / 10), P.red)).join("");

export const luck: Person = {
  iris: "#A45DE0",
  details: (v) =>
    flat(oval(v.on(-40).x, 19, 2.2), "#B5536A") + stroke(`M${f(v.on(44).x - 4)},16l4,4l4,-4l-4,-4Z`, 2.4, "#E0346A"),
  attack: "throw",
  falls: 1,
  // The same size as the die in farTool, so that it does not change as it leaves the hand. At 30
  // it spans -15 to 15, with pips of radius 3 set 6.8 apart along the diagonal.
  thrown: () => die(30),
  skin: P.pale,
  eyes: "wink",
  brow: "up",
  mouth: "grin",
  noEars: true,
  body: { shoulders: 20, belly: 22, colour: P.white, leg: 16 },
  pants: "#5A4FA0",
  shoe: P.red,
  sleeveColour: P.white,
  hairBack: (v) => [-1, 1].map((side) => shape(oval(v.on(side * 116, 50).x, -34, 19, 18), "#F27BA8")).join(""),
  hair: (v) =>
    cap(
      v.yaw,
      "#F27BA8",
      [
        [-180, 26],
        [-110, 22],
        [-84, 22],
        [-70, 2],
        [-48, -8],
        [-16, -18],
        [14, -6],
        [44, -14],
        [66, 0],
        [84, 22],
        [110, 22],
      ],
      { radius: 45, top: 48 },
    ),
  hat: (v) => (v.back ? "" : shape("M18,-44L4,-54V-36ZM18,-44L32,-54V-36Z", P.yellow, { line: 4, dark: [1, 1] })),
  // The waistcoat is one block from behind. In front it is two halves that leave a V open down to
  // y -22, and the buttons belong to this branch alone.
  wear: (v) =>
    v.back
      ? flat("M-40,-70H40V20H-40Z", P.red)
      : flat("M-40,-70H-5L3,-22V20H-40ZM40,-70H13L5,-22V20H40Z", P.red) +
        [-14, -4].map((y) => flat(oval(-4, y, 2.6), P.yellow)).join(""),
  over: (v) => (v.back ? "" : shape("M4,-50L-9,-58V-42ZM4,-50L17,-58V-42Z", P.green, { line: 3, plain: true })),
  behind: (v) => (v.back ? "" : wheel(v)),
  before: (v) => (v.back ? wheel(v) : ""),
  farTool: () => at(4, -18, 8, die(30)),
  holdsNear: true,
  stand: { near: { to: [-42, -24], side: -1 }, far: [64, 56], farTool: 0, lean: 3, head: -3 },
  farArmInFront: true,
};
