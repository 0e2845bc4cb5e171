// A cookie a day: the tray, the calendar, and Odd Sock, who eats for two.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { sock } from "../characters/enemies/sock";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { cookies, wobbly } from "../events/cookies";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/**
 * Supplies the pictures for a daily cookie: it passes on the shared cookie set and adds a
 * stretchable tray, a calendar leaf and the sock at its meal. The bitten cookie is built once at
 * load, with its chips, and the eater only places it.
 */
const tray = (): Drawing => ({
  svg:
    flat(box(6, 12, 128, 124, 34), INK, 0.22) +
    shape(box(6, 4, 128, 124, 34), "#8C99AB", { line: 6, dark: [8, 8], light: [7, 7] }) +
    shape(box(21, 19, 98, 94, 22), "#FFF4DC", { line: 4, plain: true }),
  w: 140,
  h: 138,
  slice: [54, 54, 54, 58],
});

/** A leaf of the calendar. */
const leaf = (): Drawing => ({
  svg: at(
    86,
    94,
    -4,
    flat(box(-70, -66, 140, 166, 14), INK, 0.2) +
      shape(box(-70, -74, 140, 166, 14), "#FFFDF5", {
        line: 5,
        dark: [4, 5],
        light: [0, 0],
        inside: flat("M-80,-80H80V-36H-80Z", "#F0433A"),
      }) +
      [-36, 36].map((x) => stroke(`M${x},-86V-66`, 13) + stroke(`M${x},-86V-66`, 5, "#DCE7F0")).join(""),
  ),
  w: 172,
  h: 200,
});

const chips: [x: number, y: number, r: number][] = [
  [-12, -10, 5],
  [10, -14, 5],
  [8, 10, 6],
  [-14, 12, 4],
];
/**
 * The chips are placed around the cookie's own middle, so they turn and grow with it when the
 * eater moves it.
 */
const bitten = shape(wobbly(30, 3), "#E3A152", {
  line: 5,
  dark: [3, 4],
  light: [2, 2],
  inside: chips.map(([x, y, r]) => flat(oval(x, y, r), "#8A4B22")).join(""),
});
const crumbs: [x: number, y: number, turn: number][] = [
  [98, -54, 20],
  [134, -34, 70],
  [110, -6, 120],
  [158, -66, 10],
];
/**
 * The cookie and crumbs are painted over the sock. The cookie's radius of 30 becomes 34.5 at scale
 * 1.15, so it ends near 152, and the crumbs near 165, inside the right edge at 190.
 */
const eater = (): Drawing => ({
  svg:
    at(0, 0, 10, drawCreature(sock, { ...resting, open: 1 }, "side", false), 1.3) +
    at(118, -114, 12, bitten, 1.15) +
    crumbs
      .map(([x, y, turn]) => at(x, y, turn, shape("M-6,-4L3,-6L7,2L-2,6Z", "#D0873A", { line: 3, plain: true })))
      .join(""),
  x: -130,
  y: -240,
  w: 320,
  h: 260,
});

export default {
  ...cookies,
  "tex/month/tray": tray,
  "tex/month/leaf": leaf,
  "tex/month/sock": eater,
} satisfies Pictures;
