// A picture as rectangles: plain, nine-sliced, tiled, or a part of it. All of them draw in one batch.
import type { Place } from "../assets";
import type { Fill } from "../Sprite";
import { keepPart } from "./keepPart";
import type { Quads } from "./Quads";

/** Where a picture goes: the upper left corner from the anchor, y down. */
export interface Target {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The picture's part on its page, as fractions of the page. */
const part = { u0: 0, v0: 0, u1: 0, v1: 0 };
function onPage(p: Place, pageW: number, pageH: number): void {
  part.u0 = p.x / pageW;
  part.v0 = p.y / pageH;
  part.u1 = (p.x + p.w * p.scale) / pageW;
  part.v1 = (p.y + p.h * p.scale) / pageH;
}
/** Where the part that was not trimmed away goes. */
const box = { x0: 0, y0: 0, x1: 0, y1: 0 };
function untrimmed(p: Place, to: Target): void {
  const sx = to.w / (p.ow ?? p.w);
  const sy = to.h / (p.oh ?? p.h);
  box.x0 = to.x + (p.ox ?? 0) * sx;
  box.y0 = to.y + (p.oy ?? 0) * sy;
  box.x1 = box.x0 + p.w * sx;
  box.y1 = box.y0 + p.h * sy;
}

export function plain(out: Quads, p: Place, pageW: number, pageH: number, to: Target): void {
  onPage(p, pageW, pageH);
  untrimmed(p, to);
  out.add(box.x0, box.y0, box.x1, box.y1, part.u0, part.v0, part.u1, part.v1);
}

const xs = [0, 0, 0, 0];
const ys = [0, 0, 0, 0];
const us = [0, 0, 0, 0];
const vs = [0, 0, 0, 0];
/** Four lines across: borders keep their size, or shrink together where there is no room for them. */
function lines(at: number[], on: number[], from: number, size: number, a: number, b: number, u: number, du: number) {
  const shrink = Math.min(1, size / (a + b || 1));
  at[0] = from;
  at[1] = from + a * shrink;
  at[2] = from + size - b * shrink;
  at[3] = from + size;
  on[0] = u;
  on[1] = u + a * du;
  on[2] = on[3]! - b * du;
}

export function nineSliced(out: Quads, p: Place, pageW: number, pageH: number, to: Target): void {
  onPage(p, pageW, pageH);
  const [left, top, right, bottom] = p.slice!;
  us[3] = part.u1;
  vs[3] = part.v1;
  lines(xs, us, to.x, to.w, left, right, part.u0, p.scale / pageW);
  lines(ys, vs, to.y, to.h, top, bottom, part.v0, p.scale / pageH);
  for (let r = 0; r < 3; r++)
    for (let c = 0; c < 3; c++)
      if (xs[c + 1]! > xs[c]! && ys[r + 1]! > ys[r]!)
        out.add(xs[c]!, ys[r]!, xs[c + 1]!, ys[r + 1]!, us[c]!, vs[r]!, us[c + 1]!, vs[r + 1]!);
}

/** Repeats it from the upper left corner; the last ones are cut off. */
export function tiled(out: Quads, p: Place, pageW: number, pageH: number, to: Target): void {
  onPage(p, pageW, pageH);
  const { u0, v0, u1, v1 } = part;
  for (let y = 0; y < to.h; y += p.h)
    for (let x = 0; x < to.w; x += p.w) {
      const w = Math.min(p.w, to.w - x);
      const h = Math.min(p.h, to.h - y);
      const u = u0 + (u1 - u0) * (w / p.w);
      const v = v0 + (v1 - v0) * (h / p.h);
      out.add(to.x + x, to.y + y, to.x + x + w, to.y + y + h, u0, v0, u, v);
    }
}

const clamp = (v: number) => Math.min(Math.max(v, 0), 1);

/** Shows a part: along a bar from the left, along a column from the bottom, or round the middle against the clock from the right. */
export function filled(
  out: Quads,
  p: Place,
  pageW: number,
  pageH: number,
  to: Target,
  fill: Fill,
  start: number,
  range: number,
): void {
  if (fill === "radial") {
    radial(out, p, pageW, pageH, to, start, range);
    return;
  }
  if (p.slice) nineSliced(out, p, pageW, pageH, to);
  else plain(out, p, pageW, pageH, to);
  keepPart(out, to, fill, clamp(Math.min(start, start + range)), clamp(Math.max(start, start + range)));
}

/** Where the ray of an angle (in turns) leaves a square with sides of 2. */
const edge = { x: 0, y: 0 };
function atEdge(turn: number): void {
  const a = turn * 2 * Math.PI;
  const x = Math.cos(a);
  const y = -Math.sin(a);
  const far = Math.max(Math.abs(x), Math.abs(y));
  edge.x = x / far;
  edge.y = y / far;
}

function radial(out: Quads, p: Place, pageW: number, pageH: number, to: Target, start: number, range: number): void {
  onPage(p, pageW, pageH);
  untrimmed(p, to);
  const { u0, v0, u1, v1 } = part;
  const mx = (box.x0 + box.x1) / 2;
  const my = (box.y0 + box.y1) / 2;
  const hw = (box.x1 - box.x0) / 2;
  const hh = (box.y1 - box.y0) / 2;
  const mu = (u0 + u1) / 2;
  const mv = (v0 + v1) / 2;
  const hu = (u1 - u0) / 2;
  const hv = (v1 - v0) / 2;
  const from = Math.min(start, start + range);
  const end = from + Math.min(Math.abs(range), 1);
  // One piece a quarter at most, split at the corners (an eighth of a turn from the axes).
  for (let a = from; a < end - 1e-6; ) {
    const b = Math.min(end, (Math.floor((a - 0.125) * 4 + 1e-6) + 1) / 4 + 0.125);
    atEdge(a);
    const { x: ax, y: ay } = edge;
    atEdge(b);
    const { x: bx, y: by } = edge;
    out.corners(
      mx,
      my,
      mx + ax * hw,
      my + ay * hh,
      mx + bx * hw,
      my + by * hh,
      mx,
      my,
      mu,
      mv,
      mu + ax * hu,
      mv + ay * hv,
      mu + bx * hu,
      mv + by * hv,
      mu,
      mv,
    );
    a = b;
  }
}
