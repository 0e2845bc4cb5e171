// Facings and angles by the offset between two points. Both tables are worked out with exact comparisons, so every
// JavaScript engine gets the same ones; nothing takes an arc tangent during a battle.
import { sines } from "./data/sines.gen";
import { BattleDirection } from "./enums";

const WIDTH = 38;
const HEIGHT = 59;
const { Down, DownLeft, Left, UpLeft, Up, UpRight, Right, DownRight } = BattleDirection;
/** Tangent of 22.5 degrees, where the facings along the axes end. */
const EDGE = Math.sqrt(2) - 1;

function facing(dx: number, dy: number): BattleDirection {
  const ax = Math.abs(dx);
  const ay = Math.abs(dy);
  if (ay <= ax * EDGE) return dx < 0 ? Left : Right;
  if (ax <= ay * EDGE) return dy < 0 ? Down : Up;
  if (dx < 0) return dy < 0 ? DownLeft : UpLeft;
  return dy < 0 ? DownRight : UpRight;
}

/** Whole degrees from 0 to 359, counted from +x toward +y and cut off. */
function degree(dx: number, dy: number): number {
  if (dx === 0 && dy === 0) return 0;
  if (dy < 0 || (dy === 0 && dx < 0)) return dy === 0 ? 180 : 180 + degree(-dx, -dy);
  if (dx < 0) return 90 + degree(dy, -dx);
  let low = 0;
  for (let high = 90; low < high; ) {
    const k = (low + high + 1) >> 1;
    if (sines[90 - k]! * dy >= sines[k]! * dx) low = k;
    else high = k - 1;
  }
  return low;
}

/** A table over all offsets within the field, `steps` to a cell. */
function offsets(steps: number, entry: (dx: number, dy: number) => number): Uint16Array[] {
  return Array.from({ length: 2 * WIDTH * steps }, (_, r) =>
    Uint16Array.from({ length: 2 * HEIGHT * steps }, (_, c) => entry(r - WIDTH * steps, c - HEIGHT * steps)),
  );
}

export const DirectorLut = { lut: offsets(5, facing) };
export const DegreeLut = { lut: offsets(2, degree) };

/** The facing from point 0 to point 1, by fifths of a cell. */
export function directionTo(x0: number, y0: number, x1: number, y1: number): BattleDirection {
  return DirectorLut.lut[(5 * (WIDTH - x0 + x1)) | 0]?.[(5 * (HEIGHT - y0 + y1)) | 0] ?? Down;
}

/** Whole degrees from point 0 to point 1, by half cells. */
export function angleTo(x0: number, y0: number, x1: number, y1: number): number {
  return DegreeLut.lut[(2 * (WIDTH - x0 + x1)) | 0]?.[(2 * (HEIGHT - y0 + y1)) | 0] ?? 0;
}
