// The shop window: shelves full of sets, gifts that grow, and the street that watches.
import { heroes } from "../characters/cast";
import { crab } from "../characters/enemies/crab";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { beast, rays, thing, who } from "../characters/placed";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { kernel } from "../mine/tools";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";

/**
 * Shared by sun, halo and street, which all keep x 0 to 720. The halo's centre at 360 is half of
 * it but written out, as are the sun's centre and the places in the street, so a new width means
 * moving those by hand.
 */
const W = 720;
/**
 * The stripe takes x 0 to 30 of the 64 wide tile and leaves 34 in the wall colour. Both bands run
 * the full height, so copies join without a seam.
 */
const [WALL, STRIPE] = ["#1F7F88", "#26909A"];

/** To be repeated. */
const wall = (): Drawing => ({
  svg: flat(box(0, 0, 64, 64, 0), WALL) + flat(box(0, 0, 30, 64, 0), STRIPE),
  w: 64,
  h: 64,
});
/**
 * Glow and rays share the centre 202, 300 and have to move together. The oval spans x -98 to 502
 * and y 104 to 496, so the picture's left and lower edges cut it off.
 */
const sun = (): Drawing => ({
  svg: flat(oval(202, 300, 300, 196), "#FFD65A", 0.28) + rays(202, 300, 16, "#FFE483", 0.4, 900, 0.15),
  w: W,
  h: 452,
});
/**
 * The shadow comes first, and the ink hides its upper 4 units, leaving 10 to show. The slice keeps
 * 8 units at the left and right end, so a shelf of any length keeps its ends.
 */
const shelf = (): Drawing => ({
  svg:
    flat(box(0, 16, 24, 14, 0), "#0D3B4A", 0.35) +
    flat(box(0, 0, 24, 20, 0), INK) +
    flat(box(0, 4, 24, 12, 0), "#B9793F") +
    flat(box(0, 4, 24, 4, 0), "#E9B36E"),
  w: 24,
  h: 30,
  slice: [8, 0, 8, 0],
});
/** Gifts grow: flowers, a bear, in the end a whole house. */
const gifts = (): Drawing => ({
  svg:
    thing("house", 230, 140, 136, 0, 5) +
    at(
      230,
      202,
      0,
      shape("M0,-128Q-42,-160 -38,-122Q-34,-108 0,-124Q34,-108 38,-122Q42,-160 0,-128Z", "#F0433A", {
        line: 6,
        dark: [3, 4],
      }) + shape(oval(0, -127, 10), "#FF8F7F", { line: 5, plain: true }),
    ) +
    thing("teddy-bear", 280, 174, 62, 6) +
    who(
      heroes.courier,
      108,
      202,
      1.02,
      { far: [138, 16], thrown: true, near: [-24, 30] },
      { mouth: "big", brow: "up" },
    ),
  x: -10,
  y: -10,
  w: 330,
  h: 214,
});
/** Gloved, over the edge of a frame. */
const fingers = (): Drawing => ({
  svg: [0, 1, 2, 3]
    .map((i) => shape(box(4 + i * 15, 4 + Math.abs(i - 1.5) * 2, 18, 34, 9), "#FFFFFF", { line: 5, dark: [2, 3] }))
    .join(""),
  w: 72,
  h: 46,
});
/** Somebody who isn't on the list built his own set. */
const fake = (): Drawing => {
  // One path serves as clip, back wall and border, so the three cannot drift apart. The pigeon is
  // placed at y 208, far below the hole's lower edge at 142; the clip keeps it inside the frame.
  const hole = box(28, 26, 148, 116, 18);
  // Stroked 10 wide and then 4 wide, which leaves 3 of the darker line on each side. The frame
  // painted next covers the lower ends. The tips reach y -24, or -29 with half the stroke, which
  // is why the picture starts at y -34.
  const rods = "M92,8L62,-24M108,8L144,-22";
  return {
    svg:
      flat(oval(100, 212, 100, 9), INK, 0.3) +
      stroke(rods, 10) +
      stroke(rods, 4, "#F08A6A") +
      shape("M4,8L198,2L204,208L0,212Z", "#DDA45E", {
        line: 7,
        dark: [10, 8],
        inside: flat("M150,0h18v26h-18Z", "#F6DDA6"),
      }) +
      clip(`<path d="${hole}"/>`, flat(hole, "#6E4527") + beast(pigeon, 98, 208, 1.06, { open: 0.7 })) +
      stroke(hole, 6),
    x: -8,
    y: -34,
    w: 220,
    h: 256,
  };
};

/**
 * The point x, y is the middle of the bag's foot, and size scales around it. The kernels are drawn
 * first so that the bag hides their lower parts.
 */
const popcorn = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    0,
    [
      [-14, -58, 0.8],
      [14, -60, 0.8],
      [0, -70, 0.85],
    ]
      .map(([a, b, k]) => kernel(a!, b!, k!))
      .join("") +
      shape("M-30,-52H30L22,0H-22Z", "#FFF9EA", {
        line: 6,
        dark: [5, 0],
        inside: [-26, -6, 14].map((a) => flat(`M${a},-56h11l-2,60h-8Z`, "#F0433A")).join(""),
      }),
    size,
  );
/** Seen from behind, outside: the upper edge is the window sill. */
const street = (): Drawing => ({
  svg:
    flat(box(0, 0, W, 340, 0), "#8C7FB8") +
    flat(box(0, 84, W, 6, 0), "#7A6DA6") +
    [-60, 130, 330, 520, 700].map((x) => stroke(`M${x + 20},30L${x - 30},340`, 5, "#7A6DA6")).join("") +
    flat("M120,24H600L690,180H30Z", "#BFEAF0", 0.28) +
    flat(box(-4, -4, W + 8, 34, 0), INK) +
    flat(box(0, 0, W, 24, 0), "#D4694A") +
    flat(box(0, 0, W, 7, 0), "#FFA083") +
    beast(raccoon, 84, 146, 0.86, { open: 0.3 }, "back") +
    beast(pigeon, 246, 142, 0.9, {}, "back") +
    beast(pigeon, 408, 142, 0.84, {}, "back") +
    popcorn(328, 144, 0.9) +
    beast(crab, 600, 148, 0.84, {}, "back"),
  y: -24,
  w: W,
  h: 340,
});
/** The chosen gift stands in it. */
const light = (): Drawing => ({
  svg: flat("M56,0H116L170,176H2Z", "#FFF3A8", 0.75) + flat(oval(86, 174, 82, 12), "#FFE483"),
  w: 172,
  h: 188,
});
/**
 * With radii 420 and 330 around 360, 330 the oval just touches top and bottom, but reaches 60 past
 * each side and is cut there.
 */
const halo = (): Drawing => ({
  svg: flat(oval(360, 330, 420, 330), "#7FE0E0", 0.18),
  w: W,
  h: 660,
});

/**
 * The values are the functions themselves, so nothing is drawn until one is called. Popcorn is
 * missing because it returns bare SVG text for the street, not a Drawing.
 */
export const shopWindow: Pictures = {
  "tex/streamers/wall": wall,
  "tex/streamers/sun": sun,
  "tex/streamers/halo": halo,
  "tex/streamers/shelf": shelf,
  "tex/streamers/gifts": gifts,
  "tex/streamers/fingers": fingers,
  "tex/streamers/fake": fake,
  "tex/streamers/street": street,
  "tex/streamers/light": light,
};
