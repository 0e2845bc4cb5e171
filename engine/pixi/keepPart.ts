import type { Quads } from "./Quads";
import type { Target } from "./shapes";

/** Cuts upright rectangles off outside a part of the target: along a bar from the left, along a column from the bottom. */
export function keepPart(quads: Quads, to: Target, along: "bar" | "column", from: number, end: number): void {
  const across = along === "bar";
  const left = across ? to.x + from * to.w : to.x;
  const right = across ? to.x + end * to.w : to.x + to.w;
  const top = across ? to.y : to.y + (1 - end) * to.h;
  const bottom = across ? to.y + to.h : to.y + (1 - from) * to.h;
  const { positions: p, uvs: t, count } = quads;
  quads.clear();
  for (let i = 0; i < count * 8; i += 8) {
    // The first corner is the upper left one, the third the lower right one.
    const x0 = p[i]!;
    const y0 = p[i + 1]!;
    const x1 = p[i + 4]!;
    const y1 = p[i + 5]!;
    const u0 = t[i]!;
    const v0 = t[i + 1]!;
    const l = Math.max(x0, left);
    const r = Math.min(x1, right);
    const o = Math.max(y0, top);
    const b = Math.min(y1, bottom);
    if (l >= r || o >= b) continue;
    const du = (t[i + 4]! - u0) / (x1 - x0);
    const dv = (t[i + 5]! - v0) / (y1 - y0);
    quads.add(l, o, r, b, u0 + (l - x0) * du, v0 + (o - y0) * dv, u0 + (r - x0) * du, v0 + (b - y0) * dv);
  }
}
