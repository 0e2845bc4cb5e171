/*
 * Describes a character dressed as a melon and exports the slice that is carried in the far hand.
 * RIND and FLESH tie the costume, the shoes and the slice together. The slice is a finished string
 * made once when the module loads, and `farTool` hands out that same string on each call. Hair,
 * freckles and seeds depend on the view; the hat does not.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { f, flat, INK, oval, shape, stroke } from "../shapes";

const RIND = "#3FA34A";
/**
 * Body and sleeves use it as well as the slice, so a change here recolours the clothes too.
 */
const FLESH = "#F4535A";

/** A slice with its seeds, held by the rind. */
export const slice =
  shape("M-40,-18Q0,26 40,-18L34,-26H-34Z", RIND, { dark: [3, 4] }) +
  shape("M-34,-26Q0,10 34,-26L0,-74Z", FLESH, {
    line: 5,
    dark: [5, 3],
    inside: stroke("M-38,-24Q0,14 38,-24", 9, "#F3F8D2"),
  }) +
  [
    [-12, -34],
    [2, -24],
    [13, -36],
    [0, -48],
  ]
    .map(([x, y]) => flat(oval(x!, y!, 2.6, 4), INK))
    .join("");

export const melon: Person = {
  iris: "#3FA34A",
  // Freckles alternate between y 17 and 22, two on each cheek, by their index in the list. The
  // dark spot near the chin stands apart from that pattern.
  details: (v) =>
    [-50, -42, 34, 42].map((a, i) => flat(oval(v.on(a).x, 17 + (i % 2) * 5, 1.7), "#C9794A")).join("") +
    flat(oval(v.on(18).x, 28, 2.2, 3), INK),
  attack: "thrust",
  skin: P.skin,
  eyes: "lash",
  brow: "up",
  mouth: "big",
  noEars: true,
  body: { shoulders: 19, belly: 33, height: 52, colour: FLESH, hem: 14, leg: 15 },
  pants: P.skin,
  shoe: RIND,
  sleeveColour: FLESH,
  sleeve: 0.4,
  // Mirrored at 112 degrees and farther out than the cap of hair, 52 against its radius of 45, so
  // that the bunches stand clear of it.
  hairBack: (v) =>
    [-1, 1].map((side) => shape(oval(v.on(side * 112, 52).x, 26, 13, 21), "#6B4A52", { dark: [3, 4] })).join(""),
  hair: (v) =>
    cap(
      v.yaw,
      "#6B4A52",
      [
        [-180, 26],
        [-110, 32],
        [-84, 24],
        [-68, -2],
        [-40, -13],
        [0, -12],
        [40, -13],
        [68, -2],
        [84, 24],
        [110, 32],
      ],
      { radius: 45, top: 46, round: true },
    ),
  /** Somebody had the other half for lunch. */
  hat: () =>
    shape("M-58,-14C-62,-62 -34,-86 0,-86C34,-86 62,-62 58,-14Q0,-38 -58,-14Z", RIND, {
      dark: [9, 5],
      inside: stroke(
        "M-42,-10C-50,-40 -34,-70 -4,-88M-16,-16C-24,-44 -14,-72 -2,-88M16,-16C24,-44 14,-72 2,-88M42,-10C50,-40 34,-70 4,-88",
        8,
        "#22703A",
      ),
    }) +
    shape("M-61,-10Q0,-36 61,-10Q63,-19 58,-23Q0,-46 -58,-23Q-63,-19 -61,-10Z", "#EAF5C4", { dark: [2, 2] }) +
    stroke("M0,-86Q2,-98 14,-98", 11) +
    stroke("M0,-86Q2,-98 14,-98", 4, "#22703A"),
  // The green starts 6 lower than the pale band and covers the rest of it, which leaves a pale
  // stripe from -2 to 4. From behind the seeds change sides: -18 becomes 18. The `!` marks hold as
  // long as each row keeps two numbers.
  wear: (v) =>
    flat("M-50,-2H50V20H-50Z", "#F3F8D2") +
    flat("M-50,4H50V20H-50Z", RIND) +
    [
      [-18, -12],
      [-4, -24],
      [10, -10],
      [22, -22],
      [2, -40],
    ]
      .map(([x, y]) => flat(oval(f((v.back ? -1 : 1) * x!), y!, 2.6, 4), INK))
      .join(""),
  farTool: () => slice,
  stand: { near: [-46, 84], far: { to: [54, -40], side: -1 }, farTool: 12, lean: 2, head: 4, nearLeg: [-9, 2] },
  farArmInFront: true,
};
