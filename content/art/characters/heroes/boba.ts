/*
 * Describes one person dressed as a drink, from a lidded cup for a hat to pearls on the body. Two
 * colours and two helpers tie the parts together: straw serves both hat and tool, and the large
 * pearl, built once and exported, tops the tool. The functions are handed a view where the picture
 * depends on it.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { at, box, f, flat, oval, shape, stroke } from "../shapes";

const MILK = "#E9C08F";
const PEARL = "#6B4640";

/** One as large as a fist. */
export const pearl = shape(oval(0, 0, 17), PEARL, { dark: [5, 5] }) + flat(oval(-6, -6, 4), P.white, 0.8);
const small = (x: number, y: number) => flat(oval(x, y, 8), PEARL) + flat(oval(x - 2.4, y - 2.8, 2.2), P.white, 0.8);
/**
 * Grows upwards from 0. Stripes come every 24, rounded up so that the top is not left bare: a
 * length of 54 gets 3, at 0, -24 and -48.
 */
const straw = (length: number) =>
  shape(box(-8, -length, 16, length, 3), P.white, {
    dark: [4, 0],
    inside: Array.from({ length: Math.ceil(length / 24) }, (_, i) =>
      flat(`M-12,${-i * 24}L12,${-i * 24 - 10}V${-i * 24 - 22}L-12,${-i * 24 - 12}Z`, P.red),
    ).join(""),
  });

/** Half sugar, no fear. */
export const boba: Person = {
  iris: "#8A5638",
  details: (v) => [-46, -38, 36, 44].map((a, i) => flat(oval(v.on(a).x, 16 + (i % 2) * 5, 1.7), "#C9794A")).join(""),
  skin: P.skin,
  brow: "bold",
  mouth: "big",
  body: { shoulders: 42, belly: 31, height: 60, colour: MILK, leg: 18, arm: 17 },
  hips: 1,
  neck: 6,
  legLength: 36,
  pants: PEARL,
  shoe: P.red,
  sleeveColour: P.red,
  hair: (v) => cap(v.yaw, "#6B4A52", short, { radius: 44, top: 42 }),
  noEars: true,
  // The straw's foot at y -58 goes in first, so the dome covers it; the rim then covers the dome's
  // lower edge.
  hat: () =>
    at(16, -58, 16, straw(54)) +
    shape("M-52,-18C-54,-60 -30,-78 0,-78C30,-78 54,-60 52,-18Q0,-34 -52,-18Z", "#BFE8F4", {
      dark: [8, 4],
      inside: flat("M-38,-30C-38,-52 -26,-64 -10,-68L-16,-58C-26,-52 -30,-44 -28,-32Z", P.white, 0.9),
    }) +
    shape("M-57,-12Q0,-34 57,-12Q60,-22 55,-26Q0,-46 -55,-26Q-60,-22 -57,-12Z", P.white, { dark: [2, 3] }),
  // The pearls swap sides when seen from behind, and the smiling patch is left out.
  wear: (v) =>
    flat("M-60,-70H60V-46H-60Z", "#FFF4DC") +
    [
      [-24, 2],
      [-8, 4],
      [9, 3],
      [25, 1],
      [-16, -11],
      [1, -10],
      [18, -12],
      [-27, -18],
    ]
      .map(([x, y]) => small((v.back ? -1 : 1) * x!, y!))
      .join("") +
    (v.back
      ? ""
      : shape(oval(f(v.on(0, 12).x), -30, 12, 9), P.red, { line: 0, plain: true }) +
        stroke("M-2,-30q4,5 9,0", 3, P.white)),
  // The straw ends at 16 - 104 = -88, under the pearl centred at -92.
  tool: () => at(0, 16, 0, straw(104)) + at(0, -92, 0, pearl),
  stand: { near: [-66, -44], far: [52, 60], tool: -26, lean: 1, head: 2, nearLeg: [-16, 6], farLeg: [17, -8] },
};
