// What all pictures of the guilds' war share: its night, and how its people stand.
import { drawPerson } from "../characters/draw";
import type { Mood } from "../characters/head";
import type { Person, Pose } from "../characters/person";
import { at, flat, oval, shape, starPath } from "../characters/shapes";
import { rays } from "../pieces/cells";
import type { Drawing } from "../svg";

export const NIGHT = { sky: "#2B3768", beam: "#334178", far: "#39467C", road: "#55639C", curb: "#98A3D8" } as const;
export const MOON = "#FFF0C2";
export const W = 720;

export const plain = (colour: string) => (): Drawing => ({ svg: flat("M0,0H16V16H0Z", colour), w: 16, h: 16 });

export const glow = (x: number, y: number, r: number) =>
  flat(oval(x, y, r), "#FFE9A8") + rays(x, y, r, "#FFF6D8", { count: 18 });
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
