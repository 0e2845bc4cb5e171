// Bottle caps: the badge of a league, and the place on a podium.
import { curls, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Drawing } from "../svg";

/**
 * Draws a round cap in one of several metals, around 0,0 so that a badge can be laid on it without
 * moving it; that is why the box of the drawing begins at -56,-54.
 */
export type Metal = readonly [face: string, lip: string, rim: string];
/**
 * The order face, lip, rim is what cap unpacks, and since all three are strings, a swapped pair
 * passes the type check. The names stay known as literal keys.
 */
export const metals = {
  tin: ["#C3CCD3", "#8E9AA4", "#EEF2F4"],
  bronze: ["#E39A5B", "#B0642A", "#FFD3A6"],
  silver: ["#D5DEE6", "#93A2B0", "#FFFFFF"],
  gold: ["#FFC629", "#D98A0B", "#FFE994"],
  green: ["#5CC84B", "#2E8B2B", "#A2EB84"],
  blue: ["#5AA9F2", "#2A6DB5", "#A5D5FF"],
  red: ["#F0584C", "#B52A22", "#FF9C8A"],
  purple: ["#A45DE0", "#6D2FA5", "#CF9DF7"],
} as const satisfies Record<string, Metal>;

/**
 * Outline and lip share this count so that their teeth line up, one every 22.5 degrees.
 */
const TEETH = 16;
/** With whatever lies on it, around its middle. */
export const cap = ([face, lip, rim]: Metal, inside = ""): Drawing => ({
  svg:
    flat(curls(0, 4, 46.5, 46.5, TEETH, 0.6), INK) +
    shape(curls(0, 0, 43.5, 43.5, TEETH, 0.6), lip, { line: 5, plain: true }) +
    flat(oval(0, 0, 40), face) +
    flat(oval(0, 1, 31), lip) +
    flat(oval(0, 2.5, 30), mix(face, "#FFFFFF", 0.35)) +
    stroke("M-31,-17A36,36 0 0 1 -5,-35", 4.5, rim) +
    inside,
  x: -56,
  y: -54,
  w: 112,
  h: 116,
});
