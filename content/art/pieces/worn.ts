// What players show of themselves: frames around their picture, titles below it, the badge of their VIP level.
import { corn } from "../chests/popcorn";
import { C, qualities } from "../colours";
import { at, circle, type Drawing, rect } from "../svg";
import { emoji } from "../symbols";
import { text, textWidth } from "../text";

const FRAME = 116;
/** A line along the frame, in the middle of its 16. */
const band = (colour: string, width: number, dashes = "") =>
  `<rect x="8" y="8" width="${FRAME - 16}" height="${FRAME - 16}" rx="20" fill="none" stroke="${colour}" stroke-width="${width}"${dashes && ` stroke-dasharray="${dashes}"`}/>`;
const frame = (...bands: string[]): Drawing => ({ svg: band(C.ink, 16) + bands.join(""), w: FRAME, h: FRAME });

/** The shop's awning, all around. */
export const awningFrame = () => frame(band(C.cream, 9), band(C.red, 9, "13 13"));
/** Freshly popped, from corner to corner. */
export const popcornFrame = (): Drawing => {
  const [near, far] = [13, FRAME - 13];
  const places = [0, 1, 2, 3, 4].flatMap((i) => {
    const along = near + (i * (far - near)) / 5;
    return [
      [along, near],
      [far, along],
      [far + near - along, far],
      [near, far + near - along],
    ];
  });
  return {
    svg: band(C.ink, 16) + band(C.red, 9) + places.map(([x, y], i) => corn(x!, y!, 0.5, 50 * i)).join(""),
    w: FRAME,
    h: FRAME,
  };
};
export const neonFrame = () => frame(band(C.night, 9), band("#FF5FA2", 6), band("#FFD9EA", 2));

const corners = [
  [16, 16],
  [FRAME - 16, 16],
  [FRAME - 16, FRAME - 16],
  [16, FRAME - 16],
] as const;
const onCorners = (draw: (i: number) => string): string => corners.map(([x, y], i) => at(x, y, draw(i))).join("");
/** The ring of the arena: ropes of noodle between padded posts. */
export const ropeFrame = () =>
  frame(
    band("#D98A0B", 9),
    band("#FFE08A", 7, "10 5"),
    onCorners(
      (i) => circle(0, 0, 15, C.ink) + circle(0, 0, 11, i % 2 ? "#5AA9F2" : C.red) + circle(-3, -4, 3, C.white),
    ),
  );
/** The sky over the night market. */
export const moonFrame = () =>
  frame(
    band("#5A3FA8", 9),
    band("#FFE483", 4, "1 17"),
    onCorners((i) => emoji(i % 2 ? "glowing-star" : "crescent-moon", 34, 3)),
  );
/** A dial all around, with both bells on top. */
export const clockFrame = () =>
  frame(
    band(C.cream, 9),
    band(C.ink, 9, "2.5 15.4"),
    [0, 1]
      .map((i) =>
        at(i ? FRAME - 20 : 20, 12, circle(0, 0, 17, C.ink) + circle(0, 0, 13, C.red) + circle(-4, -5, 3, C.white)),
      )
      .join(""),
  );

const HEIGHT = 38;
const SIZE = 20;
export function title(words: string, fill: string): Drawing {
  const w = Math.round(textWidth(words, SIZE)) + 32;
  return {
    svg:
      rect(0, 0, w, HEIGHT, 12, C.ink) +
      rect(4, 4, w - 8, HEIGHT - 8, 8, fill) +
      at(w / 2, HEIGHT / 2, text(words, { size: SIZE, fill: C.white, outline: C.ink })),
    w,
    h: HEIGHT,
  };
}

/** From the second quality on, a better one for every few levels. */
export function vipBadge(tier: number): Drawing {
  const { tile, light } = qualities[tier]!;
  const ring = circle(28, 28, 28, C.ink) + circle(28, 28, 24, light) + circle(28, 30, 22, tile);
  return { svg: ring + at(28, 27, emoji("crown", 38)), w: 56, h: 56 };
}
