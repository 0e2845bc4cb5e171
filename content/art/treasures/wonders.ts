// All treasures. Each stands on 0, 0; its face is a picture of its own, which the game lays over it.
import { at as turned } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { at } from "../svg";
import { face, moods } from "./faces";
import { kitchen } from "./kitchen";
import { stalls } from "./stalls";

/** How it is drawn, where its face is, half its width and its height. */
export type Wonder = readonly [draw: () => string, face: readonly [x: number, y: number], half: number, height: number];
export const wonders = { ...stalls, ...kitchen };
type Name = keyof typeof wonders;

/** Awake, in a cell, as large as fits. */
export function wonderItem(name: Name, size: number): string {
  const [draw, [x, y], half, height]: Wonder = wonders[name];
  const scale = size / Math.max(2 * half, height + 6);
  return at(0, (scale * height) / 2, draw() + turned(x, y, 0, face("awake")), { scale });
}

/** From the face to the edges: every treasure has room there. */
const [SIDE, ABOVE] = [120, 160];
/** The face lies in the middle of each picture, so whoever shows one puts both on the same spot. */
export const wonderPictures: Pictures = {
  ...Object.fromEntries(
    (Object.entries(wonders) as [string, Wonder][]).map(([name, [draw, [x, y]]]) => [
      name,
      () => ({ svg: draw(), x: x - SIDE, y: y - ABOVE, w: 2 * SIDE, h: 2 * ABOVE }),
    ]),
  ),
  ...Object.fromEntries(
    moods.map((mood) => [`face/${mood}`, () => ({ svg: face(mood), x: -60, y: -50, w: 120, h: 100 })]),
  ),
};
