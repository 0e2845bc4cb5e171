// What surrounds fights of all kinds. Everything stands on 0, 0.
import { cast } from "../../characters/cast";
import { at, box, f, flat, INK, oval, type Point, rad, shape, stroke } from "../../characters/shapes";
import { C } from "../../colours";
import { emoji } from "../../symbols";
import { text } from "../../text";
import type { Frame } from "../effects";
import { scenery, shadow } from "../scenery";
import { angle, type Floor, type Stripe } from "../street";

/** Where a mode's fights take place: a floor, the lane across it, and what drifts by. */
export interface Field {
  floor: Floor;
  lane: readonly Stripe[];
  /** Named as the rows of scD name them. */
  things: Record<string, Frame[]>;
  /** What runs along both sides of the lane, how long a piece is, and how far from the lane. */
  edge: readonly [left: string, right: string, length: number, away: number];
  /** What is seen of it where a team is put together: on the left, on the right. */
  corners: readonly [left: string, right: string];
  /** Some of it has words on it. */
  speaks?: boolean;
}

export const block = (x: number, y: number, w: number, h: number, fill: string, r = 8) =>
  shape(box(x, y, w, h, r), fill, { line: 5, dark: [4, 5], light: [2, 3] });
export const icon = (name: string, x: number, y: number, size: number, turn = 0, outline = 4) =>
  at(x, y, turn, emoji(name, size, outline));
export const disc = (x: number, y: number, r: number, fill: string, alpha = 1) => flat(oval(x, y, r), fill, alpha);
/** What the street has already. */
export const known = (name: string): string => {
  const [frame] = scenery[name]!;
  return typeof frame === "function" ? frame() : frame!;
};
export const post = (h: number, colour: string, w = 12) =>
  shadow(w * 1.4) + shape(box(-w / 2, -h, w, h, 5), colour, { line: 5, dark: [3, 2], light: [2, 2] });
/** A board on two legs. */
export const notice = (inside: string) =>
  shadow(40) +
  block(-34, -60, 10, 60, C.wood, 3) +
  block(24, -60, 10, 60, C.wood, 3) +
  block(-50, -150, 100, 104, C.cream, 6) +
  inside;
export const words = (chinese: string, size: number, room: number, fill = C.ink) => text(chinese, { size, room, fill });

/** Somebody who has come to watch, jumping. */
export const fan = (who: string): Frame[] => {
  const [idle] = [cast[who]!.frames(1, 1)[0]!];
  const jump = (y: number) => () => shadow(38) + at(0, -y, 0, idle, 0.7);
  return [0, 0, 0, 14, 22, 14].map(jump);
};

/** From one piece of an edge to the one that came before it, so far along the way. */
const along = (every: number): Point => [-every * Math.sin(rad(angle)), every * Math.cos(rad(angle))];
/** A rope to the next post, at this height. */
export function rope(every: number, h: number, colour: string, { sag = 12, wide = 8 } = {}): string {
  const [dx, dy] = along(every);
  const d = `M0,${-h}q${f(dx / 2)},${f(dy / 2 + sag)} ${f(dx)},${f(dy)}`;
  return stroke(d, wide + 7) + stroke(d, wide, colour);
}
/** A low wall as far as the next piece. */
export function wall(every: number, h: number, face: string, top: string): string {
  const [dx, dy] = along(every).map(f) as Point;
  const edge = `M0,${4 - h}l${dx},${dy}`;
  return (
    flat(`M0,0l${dx},${dy}l14,6l${-dx},${-dy}Z`, INK, 0.18) +
    shape(`M0,0l${dx},${dy}v${-h}l${-dx},${-dy}Z`, face, { line: 5, plain: true }) +
    stroke(edge, 12) +
    stroke(edge, 5, top)
  );
}
/** Half way to the next piece. */
export const between = (every: number, inner: string) => {
  const [dx, dy] = along(every);
  return at(dx / 2, dy / 2, 0, inner);
};
