// The ground below a team that is put together: what is seen around its cart.
import { at, rad } from "../../characters/shapes";
import type { Drawing } from "../../svg";
import type { Frame } from "../effects";
import { angle, HALF, lane, pavement, tile } from "../street";
import type { Field } from "./parts";

const [W, H] = [720, 880];
/** The middle of the lane, and how far it is drawn. */
const [X, Y, FAR] = [360, 560, 800];
export const boardSize = { x: 0, y: 0, w: W, h: H, drawn: { x: 0, y: 0, w: W, h: H } };

const drawn = (frame: Frame | undefined): string => (typeof frame === "function" ? frame() : frame!);
/** So far across the lane and along it. */
function on(u: number, v: number): [x: number, y: number] {
  const [sin, cos] = [Math.sin(rad(angle)), Math.cos(rad(angle))];
  return [X + u * cos - v * sin, Y + u * sin + v * cos];
}

export function board({ floor, lane: stripes, things, edge, corners }: Field): Drawing {
  const floors = [0, tile].map(
    (y) => `<svg y="${y}" width="${tile}" height="${tile}" viewBox="0 0 ${tile} ${tile}">${pavement(floor).svg}</svg>`,
  );
  const { svg, w, h } = lane(stripes);
  const way = `<g transform="translate(${X} ${Y}) rotate(${angle}) scale(1 40) translate(${-w / 2} ${-h / 2})">${svg}</g>`;
  const [left, right, length, away] = edge;
  const row = (name: string, u: number) => {
    const piece = drawn(things[name]![0]);
    const count = Math.ceil((2 * FAR) / length);
    return Array.from({ length: count }, (_, i) => at(...on(u, i * length - FAR), 0, piece)).join("");
  };
  const [first, second] = corners.map((name) => drawn(things[name]![0]));
  return {
    svg:
      floors.join("") +
      way +
      row(left, -HALF - away) +
      row(right, HALF + away) +
      at(84, 376, 0, first!) +
      at(640, 376, 0, second!),
    ...boardSize,
  };
}
