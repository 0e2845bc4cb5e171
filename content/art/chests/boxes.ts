// The five kinds of chests, each a body with a face and a lid that flies off. They stand on 0, 0.
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Drawing } from "../svg";
import { face, type Mood } from "./faces";
import { corn } from "./popcorn";

/**
 * Heights are negative, as y runs down and the floor is 0. The lid is a drawing apart from the
 * body, so that it can be left out, as sneezing() does.
 */
interface Chest {
  body: string;
  /** Drawn where it lies on the body. */
  lid: string;
  /** Height of the body's open top, and half its width. */
  top: number;
  /**
   * It also sets the shadow's width and spreads the popcorn, whose places are given for a half
   * width of 64.
   */
  wide: number;
  /** Height of the eyes, and of the place where a cat can lie. */
  eyes: number;
  bed: number;
}

const [CARD, CREASE, GOLD] = ["#DDA867", "#B97F3C", "#FFC629"];

/**
 * The lid reaches down to -94 and the body up to -100, so no gap shows between them while the
 * chest is closed.
 */
const paper: Chest = {
  body: shape("M-50,-100L-56,-4Q-56,2 -50,2H50Q56,2 56,-4L50,-100Z", CARD, {
    dark: [9, 4],
    inside: stroke("M-40,-90L-46,0M40,-90L46,0", 3, CREASE, 0.7) + flat("M-60,-100H60V-82H-60Z", CREASE, 0.45),
  }),
  lid:
    shape(
      "M-52,-122L-42,-116L-32,-122L-21,-116L-11,-122L0,-116L11,-122L21,-116L32,-122L42,-116L52,-122L50,-94H-50Z",
      "#EBC085",
      { dark: [4, 4] },
    ) + at(0, -106, 0, shape(box(-13, -8, 26, 16, 4), "#58B368", { line: 4, plain: true })),
  top: -98,
  wide: 50,
  eyes: -58,
  bed: -118,
};

/**
 * One path is stroked twice, 16 wide and then 7 wide, which leaves a rim of 4.5 on either side.
 * The lid is drawn after it and hides both ends.
 */
const handle = "M-24,-104V-112Q-24,-126 -10,-126H10Q24,-126 24,-112V-104";
/**
 * The two clasps belong to the lid, though they hang down over the body to -67; they go wherever
 * the lid goes.
 */
const tin: Chest = {
  body: shape("M-66,-84H66V-18Q66,2 46,2H-46Q-66,2 -66,-18Z", "#4A90E2", { dark: [8, 8] }),
  lid:
    stroke(handle, 16) +
    stroke(handle, 7, "#F3DDB3") +
    shape("M-66,-79V-88Q-66,-106 -48,-106H48Q66,-106 66,-88V-79Z", "#8EC2FA", { dark: [6, 3] }) +
    [-40, 40].map((x) => shape(box(x - 9, -90, 18, 23, 5), GOLD, { line: 4.5, dark: [2, 2] })).join(""),
  top: -82,
  wide: 66,
  eyes: -50,
  bed: -106,
};

/**
 * Two baskets, of which the upper is drawn last and overlaps the lower by 2.
 */
const bamboo: Chest = {
  body:
    shape(box(-66, -30, 132, 32, 9), "#E5B36A", { dark: [6, 6], inside: flat("M-70,-8H70V-2H-70Z", CREASE) }) +
    shape(box(-62, -92, 124, 64, 10), "#F3CB90", { dark: [6, 6], inside: flat("M-70,-92H70V-84H-70Z", CREASE) }),
  lid:
    shape("M-66,-88Q-56,-122 0,-124Q56,-122 66,-88Z", "#E5B36A", {
      dark: [7, 3],
      inside: stroke("M-34,-118L-24,-86M34,-118L24,-86M0,-128V-86", 4, CREASE),
    }) + shape(oval(0, -126, 12, 9), "#A45DE0", { dark: [2, 2] }),
  top: -90,
  wide: 60,
  eyes: -66,
  bed: -120,
};

/**
 * The stripe widens upwards like the box: its edges are multiplied by 0.8 at the bottom and by
 * 1.06 at the top. From 20 to 40 it runs from 14 to 33 below and from 21.2 to 45.4 above.
 */
const stripe = (left: number, right: number) =>
  flat(`M${left * 0.8 - 2},4L${left * 1.06},-110H${right * 1.06 + 3}L${right * 0.8 + 1},4Z`, "#F0433A");
/**
 * Stripes begin every 40 units and are 20 wide, so red and white take turns. The lid is placed
 * with at(), and its own heights are therefore counted from the rim at -102.
 */
const popcorn: Chest = {
  body:
    shape("M-66,-102L-52,-4Q-51,2 -45,2H45Q51,2 52,-4L66,-102Z", "#FFF9EA", {
      dark: [8, 4],
      inside: [-60, -20, 20].map((x) => stripe(x, x + 20)).join("") + stripe(60, 84),
    }) + shape(oval(0, -46, 44, 34), "#FFF4DC", { line: 5, dark: [4, 4], light: [0, 0] }),
  lid: at(
    0,
    -102,
    0,
    shape("M-58,-6Q-48,-34 0,-35Q48,-34 58,-6Z", GOLD, {
      dark: [7, 3],
      inside: flat(oval(-22, -22, 14, 5), "#FFF3A8"),
    }) +
      shape(box(-74, -10, 148, 18, 9), "#FFD95E", { dark: [3, 4] }) +
      shape(oval(0, -40, 11, 9), "#F0433A", { dark: [2, 2] }),
  ),
  top: -102,
  wide: 66,
  eyes: -54,
  bed: -134,
};

/**
 * The feet come first, so that the body covers their upper ends. In the lid the crown comes before
 * the bar, which hides its lower edge in the same way.
 */
const royal: Chest = {
  body:
    [-42, 42].map((x) => shape(box(x - 13, -8, 26, 14, 4), "#8A5A2C", { plain: true })).join("") +
    shape(box(-68, -106, 136, 102, 18), "#F2A01F", { dark: [8, 8] }) +
    shape(box(-52, -92, 104, 76, 12), "#FFC94A", { line: 4.5, dark: [4, 4] }) +
    [-66, -34].map((y) => shape(box(-72, y - 12, 14, 20, 5), "#D98A0B", { line: 4.5, plain: true })).join(""),
  lid:
    shape("M-30,-110L-37,-140L-17,-127L0,-146L17,-127L37,-140L30,-110Z", "#FF5A4A", {
      dark: [4, 3],
      inside: flat("M-40,-118H40V-108H-40Z", GOLD),
    }) +
    flat(oval(0, -128, 4.5), "#FFE483") +
    shape(box(-72, -116, 144, 18, 8), "#FFC94A", { dark: [3, 4] }),
  top: -100,
  wide: 62,
  eyes: -62,
  bed: -116,
};

/**
 * The keys become names of pictures, as in paperChest and paperChestAwake; renaming one here
 * renames both.
 */
export const chests = { paper, tin, bamboo, popcorn, royal };
export type { Chest };

/** What stands on the middle of the picture's lower edge. */
export const standing = (svg: string, w: number, h: number, scale: number): Drawing => ({
  svg: at(w / 2, h - 12 * scale, 0, svg, scale),
  w,
  h,
});

const shadow = (wide: number) => flat(oval(0, 0, wide + 4, 10), INK, 0.2);
/**
 * The face must come last: on a low chest the lid or the body would otherwise cover it.
 */
export const closed = ({ body, lid, eyes, wide }: Chest, mood: Mood): string =>
  shadow(wide) + body + lid + face(mood, eyes, 19);

/** Where the popcorn comes out: from the middle of the top, with its size and turn. */
const heap: [x: number, y: number, size: number, turn: number][] = [
  [-34, -34, 0.8, 70],
  [4, -44, 0.85, 10],
  [36, -32, 0.8, 120],
  [-50, -12, 0.85, 20],
  [-18, -20, 0.95, 140],
  [18, -22, 0.95, 60],
  [50, -12, 0.85, 50],
  [-34, -2, 0.85, 100],
  [0, -1, 0.95, 80],
  [32, -2, 0.85, 30],
];
/** Room for the popcorn above the eyes. */
const BROW = 38;
/**
 * The dark opening comes first, then the popcorn from the back row to the front, and the face over
 * all. A larger y is lower, so Math.max pushes the eyes down where the heap needs room: the tin's
 * go from -54 to -44, while the popcorn box keeps its -58. On the paper chest, 50 wide, a piece at
 * x = 50 moves in to 39.
 */
export const sneezing = ({ body, top, wide, eyes }: Chest): string =>
  shadow(wide) +
  body +
  shape(oval(0, top, wide, 14), "#7C2A20", { plain: true }) +
  heap.map(([x, y, size, turn]) => corn((x * wide) / 64, top + y, size, turn)).join("") +
  face("sneeze", Math.max(eyes - 4, top + BROW), 19);

/** In a cell: asleep, and awake once it is chosen. */
export const chestItems = Object.fromEntries(
  Object.entries(chests).flatMap(([name, chest]) => [
    [`${name}Chest`, () => standing(closed(chest, "sleep"), 84, 84, 0.52)],
    [`${name}ChestAwake`, () => standing(closed(chest, "awake"), 84, 84, 0.52)],
  ]),
);
