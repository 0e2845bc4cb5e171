// How bullets fly, by the path of their row: each finds the next point and where the picture points.
import { BattleBulletPath } from "../../sim/enums";
import { degrees } from "../measures";
import type { Flight } from "./Flight";

/** Beams are drawn this long, in cells. */
const BEAM = 3.75;
/** Straight shots that rise would otherwise have no arc. */
const FLAT = 0.01;

/** From the start to `x`, `y`; `part` of the way is made. */
type Path = (flight: Flight, x: number, y: number, part: number) => void;

const line: Path = (f, x, y, part) => {
  f.node.angle = degrees(y - f.cy, x - f.cx);
  f.nx = f.cx + (x - f.cx) * part;
  f.ny = f.cy + (y - f.cy) * part;
  f.stretch();
};

/** Spans the whole way at once. */
const beam: Path = (f, x, y) => {
  const dx = x - f.cx;
  const dy = y - f.cy;
  f.node.angle = degrees(dy, dx);
  f.node.scaleX = (Math.sqrt(dx * dx + dy * dy) / BEAM) * f.node.scaleY;
  f.nx = f.cx + dx / 2;
  f.ny = f.cy + dy / 2;
  f.jumps = true;
};

/** Through start and end, and the middle at the height of the higher of both: half an arc. Straight up has none. */
const arc: Path = (f, x, y, part) => {
  const dx = x - f.cx;
  const dy = y - f.cy;
  if (Math.abs(dx) < FLAT) return line(f, x, y, part);
  const top = Math.max(dy, 0);
  // y = bend x² + rise x, in parts of the way across.
  const bend = 2 * dy - 4 * top;
  const rise = 4 * top - dy;
  f.nx = f.cx + dx * part;
  f.ny = f.cy + (bend * part + rise) * part;
  f.node.angle = degrees(2 * bend * part + rise, dx);
};

export const paths: Record<BattleBulletPath, Path> = {
  [BattleBulletPath.None]: beam,
  [BattleBulletPath.Line]: line,
  [BattleBulletPath.Parabola]: arc,
  [BattleBulletPath.Linked]: beam,
  [BattleBulletPath.Flash]: beam,
};
