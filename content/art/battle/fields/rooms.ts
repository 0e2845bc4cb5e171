// Fights that stand still take place in a room: a wall behind, a floor before it.
import { flat, INK, oval, stroke } from "../../characters/shapes";
import { type Drawing, rect } from "../../svg";

/** Wider than a canvas: on a lower one the whole room is smaller. */
const [LEFT, WIDE, HIGH] = [-90, 900, 1564];
/** Where the wall ends. */
export const FLOOR = 380;

export const room = (svg: string): Drawing => ({
  svg,
  x: LEFT,
  y: 0,
  w: WIDE,
  h: HIGH,
  drawn: { x: LEFT, y: 0, w: WIDE, h: HIGH },
});
export const paper = (fill: string): string => rect(LEFT, 0, WIDE, FLOOR, 0, fill);
export const skirting = (colour: string): string =>
  rect(LEFT, FLOOR - 24, WIDE, 30, 0, INK) +
  rect(LEFT, FLOOR - 19, WIDE, 20, 0, colour) +
  rect(LEFT, FLOOR + 6, WIDE, 16, 0, INK, 0.14);
const [TILE, ROW] = [100, 92];
export function tiles(colour: string, other: string, joint: string): string {
  const rows = Array.from({ length: Math.ceil((HIGH - FLOOR) / ROW) }, (_, i) => FLOOR + i * ROW);
  const columns = Array.from({ length: WIDE / TILE }, (_, i) => LEFT + i * TILE);
  const odd = rows.flatMap((y, r) => columns.map((x, c) => ((r + c) % 2 ? rect(x, y, TILE, ROW, 0, other) : "")));
  const lines =
    rows.map((y) => `M${LEFT},${y}h${WIDE}`).join("") + columns.map((x) => `M${x},${FLOOR}V${HIGH}`).join("");
  return rect(LEFT, FLOOR, WIDE, HIGH - FLOOR, 0, colour) + odd.join("") + stroke(lines, 3, joint);
}
export function boards(colour: string, joint: string): string {
  const lines = Array.from({ length: 15 }, (_, i) => {
    const y = FLOOR + i * 82;
    return `M${LEFT},${y}h${WIDE}M${LEFT + ((i * 227) % WIDE)},${y}v82M${LEFT + ((i * 227 + 470) % WIDE)},${y}v82`;
  });
  return rect(LEFT, FLOOR, WIDE, HIGH - FLOOR, 0, colour) + stroke(lines.join(""), 4, joint);
}
export function bricks(colour: string, joint: string): string {
  const rows = Array.from({ length: Math.ceil(FLOOR / 40) }, (_, r) => {
    const uprights = Array.from({ length: 10 }, (_, i) => `M${LEFT + i * 90 + (r % 2) * 45},${r * 40}v40`);
    return `M${LEFT},${r * 40}h${WIDE}${uprights.join("")}`;
  });
  return paper(colour) + stroke(rows.join(""), 4, joint);
}
/** Light on the floor. */
export const pool = (x: number, y: number, rx: number, colour: string, alpha: number): string =>
  flat(oval(x, y, rx, rx * 0.42), colour, alpha);
