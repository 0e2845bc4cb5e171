// Shop windows: the world behind the glass, and whoever leans out of it.
import { cast, heroes } from "./characters/cast";
import { drawPerson, yaws } from "./characters/draw";
import { type Motion, plays, type Side } from "./characters/motions";
import { C, mix } from "./colours";
import { coinShape } from "./pieces/marks";
import { at, circle, clip, type Drawing, path, rect } from "./svg";

/** Windows fill a row, or half of it. */
export const widths = { wide: 688, half: 336 };
/** How far people lean out above the frame, and where the sill begins on which they stand. */
const [ABOVE, SILL] = [40, 158];

const mirrored = (svg: string) => `<g transform="scale(-1 1)">${svg}</g>`;
interface Doing {
  motion?: Motion;
  /** Which moment of it. */
  frame?: number;
  side?: Side;
  flip?: boolean;
}
/** A hero whose feet stand at x, y. */
export function hero(name: keyof typeof heroes, x: number, y: number, scale: number, doing: Doing = {}): string {
  const { motion, frame = 0, side, flip } = doing;
  const who = heroes[name];
  const moment = motion ? plays[motion](who, side ?? "front")[frame]! : {};
  const drawn = drawPerson(who, moment, yaws[side ?? "stand"], true, true);
  return at(x, y, flip ? mirrored(drawn) : drawn, { scale });
}
/** Motions: 1 stands, 2 walks, 3 fights. Directions: 1 to us, 7 to the right. */
export function foe(name: string, x: number, y: number, scale: number, [motion, frame, direction] = [1, 0, 1]): string {
  return at(x, y, cast[name]!.frames(motion!, direction!)[frame!]!, { scale });
}
/** The same, looking to the left. */
export const foeLeft = (name: string, x: number, y: number, scale: number, [motion, frame] = [1, 0]): string =>
  at(x, y, mirrored(cast[name]!.frames(motion!, 7)[frame!]!), { scale });

/** A box with an outline, a light rim above and a dark lip below. */
export const slab = (x: number, y: number, w: number, h: number, r: number, fill: string, lip = 6): string =>
  rect(x, y, w, h, r, C.ink) +
  rect(x + 4, y + 4, w - 8, h - 8, Math.max(0, r - 4), mix(fill, "#5A1646", 0.3)) +
  rect(x + 4, y + 4, w - 8, h - 8 - lip, Math.max(0, r - 4), mix(fill, "#FFFFFF", 0.4)) +
  rect(x + 4, y + 8, w - 8, h - 12 - lip, Math.max(0, r - 4), fill);
export const cloud = (x: number, y: number, scale: number): string =>
  at(x, y, path("M-60 0q-22-2-20-22q2-18 22-18q4-30 36-30q26 0 34 22q26-8 36 12q24 0 22 20q-2 16-22 16Z", C.white), {
    scale,
  });
/** A heap of gold, `per` coins wide at its foot. */
export const heap = (x: number, y: number, per: number, rows: number, seed: number): string =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: per - row * 2 }, (_, i) => {
      const wild = i * seed;
      return at(x + row * 24 + i * 24 + ((wild + row) % 6), y - row * 14 - (wild % 5), coinShape(15));
    }).join(""),
  )
    .reverse()
    .join("");

/** What a window shows, and who reaches out over its frame. The sill comes before it. */
export const lookout = (w: number, behind: string, before = ""): Drawing => ({
  svg: at(
    0,
    ABOVE,
    rect(14, 14, w - 28, SILL - 12, 17, C.ink) +
      clip(rect(18, 18, w - 36, SILL - 20, 13, "#000"), behind + rect(18, 18, w - 36, 9, 0, C.ink, 0.25)) +
      before,
  ),
  w,
  h: ABOVE + SILL,
  // High houses are cut off.
  drawn: { x: 0, y: -240, w, h: ABOVE + SILL + 300 },
});
/** Somebody looks out of the dark. */
export const eyes = (x: number, y: number, r: number, look: number): string =>
  [0, r * 2.3]
    .map(
      (dx) =>
        `<ellipse cx="${x + dx}" cy="${y}" rx="${r}" ry="${r * 1.15}" fill="#FFF"/>` +
        circle(x + dx + look, y + 1, r * 0.52, C.ink),
    )
    .join("");
