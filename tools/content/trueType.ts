// Writes a TrueType font from outlines: the free Chinese face comes in a hundred slices, the game wants one file.
import type { Outline } from "../../content/art/text";

export interface Metrics {
  family: string;
  ascent: number;
  descent: number;
  licence: string;
}
interface Point {
  x: number;
  y: number;
  on: boolean;
}

const u16 = (v: number) => [(v >> 8) & 255, v & 255];
const u32 = (v: number) => [(v >>> 24) & 255, (v >>> 16) & 255, (v >>> 8) & 255, v & 255];

/** Points that lie just between two curve handles are left out: readers put them there themselves. */
function contours({ commands }: Outline): Point[][] {
  const all: Point[][] = [];
  let now: Point[] = [];
  const add = (x: number, y: number, on: boolean) => now.push({ x, y, on });
  for (const { command, args } of commands) {
    const [a, b, c, d] = args as [number, number, number, number];
    if (command === "moveTo") {
      now = [];
      all.push(now);
      add(a, b, true);
    } else if (command === "lineTo") add(a, b, true);
    else if (command === "quadraticCurveTo") {
      add(a, b, false);
      add(c, d, true);
    } else if (command !== "closePath") throw new Error(`A TrueType outline has no ${command}`);
  }
  return all
    .map((points) => {
      const last = points.at(-1)!;
      if (points.length > 1 && last.on && last.x === points[0]!.x && last.y === points[0]!.y) points.pop();
      return points
        .filter((p, i) => {
          const before = points.at(i - 1)!;
          const after = points[(i + 1) % points.length]!;
          const between = Math.abs(p.x * 2 - before.x - after.x) < 0.1 && Math.abs(p.y * 2 - before.y - after.y) < 0.1;
          return !(p.on && !before.on && !after.on && between);
        })
        .map((p) => ({ x: Math.round(p.x), y: Math.round(p.y), on: p.on }));
    })
    .filter((points) => points.length > 2);
}

function glyph(outline: Outline): {
  bytes: number[];
  box: [number, number, number, number];
  points: number;
  contours: number;
} {
  const shape = contours(outline);
  const points = shape.flat();
  if (!points.length) return { bytes: [], box: [0, 0, 0, 0], points: 0, contours: 0 };
  const xs = points.map((p) => p.x);
  const ys = points.map((p) => p.y);
  const box: [number, number, number, number] = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  const flags: number[] = [];
  const deltas: [number[], number[]] = [[], []];
  let last = { x: 0, y: 0 };
  for (const p of points) {
    let flag = p.on ? 1 : 0;
    for (const [axis, delta] of [p.x - last.x, p.y - last.y].entries()) {
      const [short, same] = axis ? [4, 32] : [2, 16];
      if (delta === 0) flag |= same;
      else if (Math.abs(delta) < 256) {
        flag |= short | (delta > 0 ? same : 0);
        deltas[axis]!.push(Math.abs(delta));
      } else deltas[axis]!.push(...u16(delta));
    }
    flags.push(flag);
    last = p;
  }
  let end = -1;
  const ends = shape.flatMap((c) => u16((end += c.length)));
  const bytes = [...u16(shape.length), ...box.flatMap(u16), ...ends, ...u16(0), ...flags, ...deltas[0], ...deltas[1]];
  while (bytes.length % 4) bytes.push(0);
  return { bytes, box, points: points.length, contours: shape.length };
}

/** Runs of neighbouring characters, which have neighbouring glyphs. */
function characterMap(codes: number[]): number[] {
  const runs: [first: number, last: number, glyph: number][] = [];
  for (const [i, code] of codes.entries()) {
    const run = runs.at(-1);
    if (run && run[1] === code - 1) run[1] = code;
    else runs.push([code, code, i + 1]);
  }
  const table = [...u16(12), ...u16(0), ...u32(16 + runs.length * 12), ...u32(0), ...u32(runs.length)];
  return [...u16(0), ...u16(1), ...u16(3), ...u16(10), ...u32(12), ...table, ...runs.flatMap((r) => r.flatMap(u32))];
}

function names(metrics: Metrics): number[] {
  const records: [id: number, text: string][] = [
    [1, metrics.family],
    [2, "Regular"],
    [4, metrics.family],
    [6, metrics.family.replace(/\W/g, "")],
    [13, metrics.licence],
  ];
  const texts: number[] = [];
  const heads = records.flatMap(([id, text]) => {
    const bytes = [...text].flatMap((c) => u16(c.charCodeAt(0)));
    const head = [...u16(3), ...u16(1), ...u16(0x409), ...u16(id), ...u16(bytes.length), ...u16(texts.length)];
    texts.push(...bytes);
    return head;
  });
  return [...u16(0), ...u16(records.length), ...u16(6 + heads.length), ...heads, ...texts];
}

const checksum = (b: Uint8Array) => {
  let sum = 0;
  for (let i = 0; i < b.length; i += 4)
    sum = (sum + (((b[i]! << 24) | (b[i + 1]! << 16) | (b[i + 2]! << 8) | b[i + 3]!) >>> 0)) >>> 0;
  return sum;
};

export function trueType(outlines: Outline[], metrics: Metrics): Buffer {
  const sorted = [...outlines].sort((a, b) => a.code - b.code);
  const missing: Outline = { code: 0, advance: 500, commands: [] };
  const glyphs = [missing, ...sorted].map((o) => ({ ...glyph(o), advance: Math.round(o.advance) }));
  let size = 0;
  const places = glyphs.flatMap((g) => {
    size += g.bytes.length;
    return u32(size - g.bytes.length);
  });
  places.push(...u32(size));
  const most = (f: (g: (typeof glyphs)[number]) => number) => glyphs.reduce((m, g) => Math.max(m, f(g)), 0);
  const least = (f: (g: (typeof glyphs)[number]) => number) => glyphs.reduce((m, g) => Math.min(m, f(g)), 0);
  const box = [least((g) => g.box[0]), least((g) => g.box[1]), most((g) => g.box[2]), most((g) => g.box[3])];
  const { ascent, descent } = metrics;
  const codes = sorted.map((o) => o.code);
  const tables: Record<string, number[] | Buffer> = {
    "OS/2": [
      ...[4, 500, 900, 5, 0, 650, 600, 0, 75, 650, 600, 0, 350, 50, 300, 0].flatMap(u16),
      ...Array(10).fill(0),
      ...Array(16).fill(0),
      ...[..."GAME"].map((c) => c.charCodeAt(0)),
      ...[0x40, codes[0]!, Math.min(0xffff, codes.at(-1)!), ascent, descent, 0, ascent, -descent].flatMap(u16),
      ...Array(8).fill(0),
      ...[500, 700, 0, 32, 1].flatMap(u16),
    ],
    cmap: characterMap(codes),
    glyf: Buffer.concat(glyphs.map((g) => Buffer.from(g.bytes))),
    head: [
      ...u32(0x10000),
      ...u32(0x10000),
      ...u32(0),
      ...u32(0x5f0f3cf5),
      ...[0x0b, 1000].flatMap(u16),
      ...Array(16).fill(0),
      ...[...box, 0, 8, 2, 1, 0].flatMap(u16),
    ],
    hhea: [
      ...u32(0x10000),
      ...[ascent, descent, 0, most((g) => g.advance), 0, 0, box[2]!, 1, 0, 0, 0, 0, 0, 0, 0, glyphs.length].flatMap(
        u16,
      ),
    ],
    hmtx: glyphs.flatMap((g) => [...u16(g.advance), ...u16(g.box[0])]),
    loca: places,
    maxp: [
      ...u32(0x10000),
      ...[glyphs.length, most((g) => g.points), most((g) => g.contours), 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0].flatMap(u16),
    ],
    name: names(metrics),
    post: [...u32(0x30000), ...Array(28).fill(0)],
  };
  const tags = Object.keys(tables);
  const head = [...u32(0x10000), ...[tags.length, 128, 3, tags.length * 16 - 128].flatMap(u16)];
  let offset = head.length + tags.length * 16;
  const bodies = tags.map((tag) => {
    const body = Buffer.alloc(Math.ceil(tables[tag]!.length / 4) * 4);
    body.set(tables[tag]!);
    head.push(
      ...[...tag].map((c) => c.charCodeAt(0)),
      ...u32(checksum(body)),
      ...u32(offset),
      ...u32(tables[tag]!.length),
    );
    offset += body.length;
    return body;
  });
  return Buffer.concat([Buffer.from(head), ...bodies]);
}
