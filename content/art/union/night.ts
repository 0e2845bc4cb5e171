// What all pictures of the guilds' war share: its night, and how its people stand.
import { drawPerson } from "../characters/draw";
import type { Mood } from "../characters/head";
import type { Person, Pose } from "../characters/person";
import { at, box, flat, INK, oval, shape, starPath } from "../characters/shapes";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";

export const NIGHT = { sky: "#2B3768", beam: "#334178", far: "#39467C", road: "#55639C", curb: "#98A3D8" } as const;
export const MOON = "#FFF0C2";
/**
 * `nightSky` and `shelf` take their width from this, so what is drawn on them counts x from 0 to
 * 720.
 */
export const W = 720;

/**
 * Gives back a function that draws, not the drawing itself, so nothing is built until somebody
 * calls it.
 */
export const plain = (colour: string) => (): Drawing => ({ svg: flat("M0,0H16V16H0Z", colour), w: 16, h: 16 });

export const glow = (x: number, y: number, r: number) =>
  flat(oval(x, y, r), "#FFE9A8") + rays(x, y, r, "#FFF6D8", { count: 18 });
/**
 * Fill, beams and stars lie over each other in this order. `x` and `y` move the centre of the
 * beams alone; the stars keep their places, and the lowest is at 150, so a sky that is less high
 * would leave it outside the fill. Inside the callback, `x` and `y` are those of a star.
 */
export const nightSky = (h: number, x = W / 2, y = 250) =>
  flat(`M0,0H${W}V${h}H0Z`, NIGHT.sky) +
  rays(x, y, 900, NIGHT.beam, { count: 20 }) +
  [
    [64, 34],
    [216, 22],
    [520, 30],
    [640, 150],
    [30, 130],
  ]
    .map(([x, y]) => flat(starPath(x!, y!, 6, 4, 0.36), MOON))
    .join("");
/**
 * The board is 30 high and goes on for 20 past both sides, so in a picture as wide as `W` the
 * outline of its ends stays out of sight and it seems to run on.
 */
export const shelf = (y: number) =>
  shape(`M-20,${y}H${W + 20}V${y + 30}H-20Z`, "#C98845", { line: 6, dark: [0, 8], light: [0, 5] });
/** From close by. */
export const close = (
  who: Person,
  x: number,
  y: number,
  k: number,
  pose: Partial<Pose>,
  mood: Mood,
  side: 1 | -1 = 1,
  yaw = 20,
) => at(x, y, 0, drawPerson(who, { pose, mood }, yaw, false, true), k, k * side);

/** At a noodle. */
export const pulls: Partial<Pose> = {
  near: { to: [44, -26] },
  far: { to: [66, -20] },
  lean: -18,
  nearLeg: [26, 8],
  farLeg: [40, -10],
};
/** Nobody looks twice at a parcel. What it says of itself is written on its label. */
export const parcelShape =
  flat(oval(0, 4, 74, 13), INK, 0.3) +
  [-26, 26]
    .map((x) =>
      shape(`M${x - 13},-8Q${x - 14},6 ${x - 8},6H${x + 14}Q${x + 18},-2 ${x + 10},-8Z`, "#F0433A", {
        line: 5,
        dark: [2, 2],
      }),
    )
    .join("") +
  shape(box(-62, -96, 124, 90, 8), "#D9A05B", {
    dark: [8, 7],
    light: [5, 5],
    inside: flat("M-12,-100H12V0H-12Z", "#F3DDB3"),
  }) +
  shape("M-62,-94L-84,-112L-22,-112L-10,-94Z", "#E8B878", { line: 5, dark: [2, 2] }) +
  shape("M62,-94L84,-112L22,-112L10,-94Z", "#E8B878", { line: 5, dark: [2, 2] }) +
  shape(box(-46, -78, 92, 28, 14), "#3A2030", { line: 5, plain: true }) +
  [-18, 18].map((x) => flat(oval(x, -64, 10, 11), "#FFFFFF") + flat(oval(x + 1, -67, 5.5), INK)).join("");
