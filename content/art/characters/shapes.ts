// How characters are drawn: closed shapes with one dark and one light tone and an even outline, limbs and lines.
// Units are those of a picture of 256; the origin of a character is the ground between its feet, up is negative.
import { C as colours, mix } from "../colours";
import { clip, num } from "../svg";

export type Point = [x: number, y: number];
export const INK = colours.ink;
/** Width of every outer outline. */
export const OUT = 6;

export const rad = (degrees: number) => (degrees * Math.PI) / 180;
export const f = (n: number) => Math.round(n * 10) / 10;
export const dark = (c: string) => mix(c, "#5A1646", 0.26);

const long = (c: string) => (c.length === 4 ? `#${[...c.slice(1)].map((d) => d + d).join("")}` : c);
/** The light tone is weaker on dark colours, or they turn grey. */
const lightOn = (colour: string) => {
  const c = long(colour);
  const part = (i: number, weight: number) => Number.parseInt(c.slice(i, i + 2), 16) * weight;
  return num(0.1 + (0.34 * (part(1, 0.3) + part(3, 0.59) + part(5, 0.11))) / 255);
};

/** How many numbers a path command takes. */
const takes: Record<string, number> = { M: 2, L: 2, T: 2, H: 1, V: 1, Q: 4, S: 4, C: 6, A: 7 };
/** A frame a little larger than a path. It must be tight: the renderer fails on clips inside far larger shapes. */
function frame(d: string): string {
  let [x, y, sx, sy] = [0, 0, 0, 0];
  const box = [1e9, 1e9, -1e9, -1e9] as [number, number, number, number];
  const add = (px: number, py: number) => {
    box[0] = Math.min(box[0], px);
    box[1] = Math.min(box[1], py);
    box[2] = Math.max(box[2], px);
    box[3] = Math.max(box[3], py);
  };
  for (const [, command, list] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = command!.toUpperCase();
    const relative = command !== kind;
    if (kind === "Z") {
      [x, y] = [sx, sy];
      continue;
    }
    const n = (list!.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const count = takes[kind]!;
    for (let i = 0; i + count <= n.length; i += count) {
      const v = n.slice(i, i + count);
      const [ox, oy] = relative ? [x, y] : [0, 0];
      if (kind === "H") x = ox + v[0]!;
      else if (kind === "V") y = oy + v[0]!;
      else if (kind === "A") {
        const [px, py] = [x, y];
        [x, y] = [ox + v[5]!, oy + v[6]!];
        const reach = Math.max(v[0]!, v[1]!);
        add((x + px) / 2 - reach, (y + py) / 2 - reach);
        add((x + px) / 2 + reach, (y + py) / 2 + reach);
      } else {
        for (let j = 0; j < count; j += 2) add(ox + v[j]!, oy + v[j + 1]!);
        [x, y] = [ox + v[count - 2]!, oy + v[count - 1]!];
      }
      add(x, y);
      if (kind === "M" && !i) [sx, sy] = [x, y];
    }
  }
  const m = 26;
  return `M${f(box[0] - m)},${f(box[1] - m)}H${f(box[2] + m)}V${f(box[3] + m)}H${f(box[0] - m)}Z`;
}

export interface Look {
  /** Width of the outline; 0 for none. */
  line?: number;
  /** How far the dark tone reaches in from the lower right, the light one from the upper left. */
  dark?: Point;
  light?: Point;
  /** No tones. */
  plain?: boolean;
  /** Drawn on the shape and cut off at its edge. */
  inside?: string;
}

/** A closed shape. */
export function shape(d: string, fill: string, look: Look = {}): string {
  const { line = OUT, dark: [dx, dy] = [5, 5], light: [lx, ly] = [3, 3], plain, inside = "" } = look;
  const around = plain ? "" : frame(d);
  const tone = (x: number, y: number, colour: string, alpha: number) =>
    x || y
      ? `<path d="${around}${d}" fill-rule="evenodd" transform="translate(${num(x)} ${num(y)})" fill="${colour}" fill-opacity="${alpha}"/>`
      : "";
  const tones = plain
    ? ""
    : tone(-dx - line / 2, -dy - line / 2, "#5A1646", 0.26) +
      tone(lx + line / 2, ly + line / 2, "#FFF6C8", lightOn(fill));
  const body = `<path d="${d}" fill="${fill}"/>`;
  return (inside || tones ? clip(`<path d="${d}"/>`, body + inside + tones) : body) + (line ? stroke(d, line) : "");
}

/** A flat patch without outline. */
export const flat = (d: string, fill: string, alpha = 1) =>
  `<path d="${d}" fill="${fill}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ""}/>`;
export const stroke = (d: string, width = 4, colour = INK, alpha = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"${alpha < 1 ? ` stroke-opacity="${alpha}"` : ""}/>`;
/** A coloured line with an outline: a rod, a tube, a wire. */
export const rod = (d: string, width: number, colour: string) => stroke(d, width) + stroke(d, width - 7, colour);

export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${f(x - rx)},${f(y)}a${f(rx)},${f(ry)} 0 1,1 ${f(2 * rx)},0a${f(rx)},${f(ry)} 0 1,1 ${f(-2 * rx)},0Z`;
export const box = (x: number, y: number, w: number, h: number, r = 6) =>
  `M${f(x + r)},${f(y)}h${f(w - 2 * r)}q${r},0 ${r},${r}v${f(h - 2 * r)}q0,${r} ${-r},${r}h${f(-(w - 2 * r))}q${-r},0 ${-r},${-r}v${f(-(h - 2 * r))}q0,${-r} ${r},${-r}Z`;
/** A group at a place, turned and scaled; `wide` stretches it sideways only. */
export const at = (x: number, y: number, turn: number, inner: string, scale = 1, wide = scale) =>
  `<g transform="translate(${f(x)} ${f(y)})${turn ? ` rotate(${f(turn)})` : ""}${scale !== 1 || wide !== 1 ? ` scale(${num(wide)} ${num(scale)})` : ""}">${inner}</g>`;

/** A smooth closed curve through points. */
export function blob(points: Point[]): string {
  const q = (i: number) => points[(i + points.length) % points.length]!;
  const k = 0.19;
  let d = `M${f(q(0)[0])},${f(q(0)[1])}`;
  for (let i = 0; i < points.length; i++) {
    const [a, b, c, e] = [q(i - 1), q(i), q(i + 1), q(i + 2)];
    d += `C${f(b[0] + (c[0] - a[0]) * k)},${f(b[1] + (c[1] - a[1]) * k)} ${f(c[0] - (e[0] - b[0]) * k)},${f(c[1] - (e[1] - b[1]) * k)} ${f(c[0])},${f(c[1])}`;
  }
  return `${d}Z`;
}
/** A curly outline: bumps around an ellipse. */
export function curls(x: number, y: number, rx: number, ry: number, count: number, swell = 0.62): string {
  const q = (i: number): Point => {
    const a = rad(-90 + (360 * i) / count);
    return [x + Math.cos(a) * rx, y + Math.sin(a) * ry];
  };
  let d = `M${q(0).map(f)}`;
  for (let i = 1; i <= count; i++) {
    const [a, b] = [q(i - 1), q(i)];
    const r = f(Math.hypot(a[0] - b[0], a[1] - b[1]) * swell);
    d += `A${r},${r} 0 0,1 ${b.map(f)}`;
  }
  return `${d}Z`;
}

/** A star with `points` rays. */
export function starPath(x: number, y: number, r: number, rays = 6, inner = 0.55): string {
  const corners = Array.from({ length: rays * 2 }, (_, i) => {
    const a = rad((i * 180) / rays - 90);
    const q = i % 2 ? r * inner : r;
    return `${f(x + Math.cos(a) * q)},${f(y + Math.sin(a) * q)}`;
  });
  return `M${corners.join("L")}Z`;
}

/** A twinkling spark; its outline lies outside, or nothing would be left of it. */
export const spark = (x: number, y: number, r: number, colour: string) =>
  stroke(starPath(x, y, r, 4, 0.36), 8) + flat(starPath(x, y, r, 4, 0.36), colour);

type Joints = [Point, Point, Point];
/** A bendy limb through three joints. With `share` below 1 only its upper part is drawn, such as a sleeve. */
export function limb([a, b, c]: Joints, width: number, colour: string, share = 1): string {
  const m: Point = [(a[0] + c[0]) / 2, (a[1] + c[1]) / 2];
  const k: Point = [b[0] + (b[0] - m[0]) * 0.7, b[1] + (b[1] - m[1]) * 0.7];
  const between = (p: Point, q: Point): Point => [p[0] + (q[0] - p[0]) * share, p[1] + (q[1] - p[1]) * share];
  const bend = between(a, k);
  const end = share < 1 ? between(bend, between(k, c)) : c;
  const d = `M${a.map(f)}Q${bend.map(f)} ${end.map(f)}`;
  return (
    stroke(d, width + OUT) +
    stroke(d, width - OUT, dark(colour)) +
    at(-1.3, -1.3, 0, stroke(d, width - OUT - 3, colour))
  );
}
/** Joints of a limb by its angles: 0 hangs down, positive swings forward; the second is the extra bend of the lower half. */
export function swing(
  [x, y]: Point,
  [upper, bend]: readonly [upper: number, bend: number, more?: number],
  length: number,
): Joints {
  const e: Point = [x + Math.sin(rad(upper)) * length, y + Math.cos(rad(upper)) * length];
  return [[x, y], e, [e[0] + Math.sin(rad(upper + bend)) * length, e[1] + Math.cos(rad(upper + bend)) * length]];
}
/** Joints of a limb whose end is at a place; `side` says to which side it bends. */
export function reach([x, y]: Point, [tx, ty]: Point, length: number, side = 1): Joints {
  const d = Math.hypot(tx - x, ty - y) || 1;
  const [dx, dy] = [(tx - x) / d, (ty - y) / d];
  const m = Math.min(d, 2 * length - 0.5);
  const h = Math.sqrt(length * length - (m * m) / 4);
  return [
    [x, y],
    [x + (dx * m) / 2 - dy * h * side, y + (dy * m) / 2 + dx * h * side],
    [x + dx * m, y + dy * m],
  ];
}
