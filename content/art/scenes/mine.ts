// The mine under the shop.
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { DARK, ground } from "../mine/ground";
import { people } from "../mine/people";
import { kernel, toolPictures } from "../mine/tools";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** Holds up the roof, and the cage. */
const beam = (): Drawing => ({
  svg:
    shape(box(-20, 4, 760, 34, 6), "#C98845", {
      line: 7,
      dark: [0, 8],
      light: [0, 4],
      inside: stroke("M40,22H180M260,16H330M420,26H560M610,18H700", 3, "#9A5F2B"),
    }) + [24, 236, 484, 696].map((x) => flat(oval(x, 21, 7), INK) + flat(oval(x, 20, 4), "#FFE0A8")).join(""),
  w: 720,
  h: 44,
});
/**
 * Drawn around 42, 42, the middle of its box, so it can turn in place without wobbling. The radius
 * of 34 leaves 8 on each side for the outline, and the hub is painted last to lie on top.
 */
const cog = (): Drawing => ({
  svg: at(
    42,
    42,
    0,
    shape(starPath(0, 0, 34, 9, 0.78), "#FFC629", { line: 6, dark: [4, 4], light: [2, 2] }) +
      shape(oval(0, 0, 12), "#7C4519", { line: 5, plain: true }),
  ),
  w: 84,
  h: 84,
});
/** The depth hangs on it. */
const winch = (): Drawing => ({
  svg: shape(box(4, 4, 216, 64, 14), "#A9682F", {
    line: 6,
    dark: [0, 8],
    light: [0, 4],
    inside: stroke("M20,20H70M140,50H204", 3, "#7C4519"),
  }),
  w: 224,
  h: 72,
});

/** Along which errands are run. */
const street = (): Drawing => ({
  svg:
    flat("M0,0H720V90H0Z", "#EED9AE") +
    flat("M0,86H720V180H0Z", "#A7B4C6") +
    flat("M0,80H720v10H0Z", "#D3B97F") +
    [0, 1, 2, 3, 4, 5].map((i) => flat(box(20 + i * 132, 146, 70, 10, 5), "#E6ECF3")).join(""),
  w: 720,
  h: 180,
});

/** To be stretched as far as needed. */
const plain = (colour: string) => (): Drawing => ({
  svg: flat("M0,0H8V8H0Z", colour),
  w: 8,
  h: 8,
  slice: [2, 2, 2, 2],
});

/**
 * The largest star comes first, since each later one covers the middle of the one before; in
 * reverse order the orange would hide the rest. The outer radius of 136 leaves 4 to the edge of
 * the 280 box, so a larger star needs a larger box too.
 */
const bang = (): Drawing => ({
  svg: at(
    140,
    140,
    0,
    flat(starPath(0, 0, 136, 12, 0.62), "#FF9A3C") +
      flat(starPath(0, 0, 112, 12, 0.62), "#FFE483") +
      flat(starPath(0, 0, 72, 12, 0.66), "#FFFDF0"),
  ),
  w: 280,
  h: 280,
});
/**
 * Takes a colour and gives back the function that draws, so loose earth and stone share one shape.
 * Its points lie between -20 and 22, which in the box of 56 leaves at least 6 for the outline.
 */
const clod = (colour: string) => (): Drawing => ({
  svg: at(
    28,
    28,
    0,
    shape("M-20,-8L-6,-20L16,-14L22,6L6,18L-16,14Z", colour, { line: 5, dark: [4, 4], light: [3, 3] }),
  ),
  w: 56,
  h: 56,
});
/** A cell that the laser passes. */
const ray = (): Drawing => ({
  svg:
    flat(box(0, 26, 116, 64, 20), "#FF5FB4", 0.45) +
    flat(box(0, 38, 116, 40, 16), "#FF8FD0") +
    flat(box(0, 50, 116, 16, 8), "#FFFFFF"),
  w: 116,
  h: 116,
});

/**
 * The three spread sets come first, so an entry below with the same name would replace theirs
 * without a warning. The emoji boxes are a little larger than the emoji, as with 44 in 48 and 150
 * in 156, to leave room for their outlines.
 */
export default {
  ...ground,
  ...people,
  ...toolPictures,
  "tex/mine/night": plain("#5B2E46"),
  "tex/mine/deep": plain(DARK),
  "tex/mine/zzz": () => picture(emoji("zzz", 44, 3), 48),
  "tex/mine/street": street,
  "tex/mine/crate": () => picture(emoji("package", 150, 4), 156),
  "tex/mine/beam": beam,
  "tex/mine/cog": cog,
  "tex/mine/winch": winch,
  "tex/mine/bang": bang,
  "tex/mine/clod": clod("#B96F42"),
  "tex/mine/stone": clod("#9A93B4"),
  "tex/mine/popcorn": (): Drawing => ({ svg: kernel(30, 30, 1), w: 60, h: 60 }),
  "tex/mine/ray": ray,
} satisfies Pictures;
