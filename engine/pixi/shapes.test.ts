/*
 * Checks the corners that the drawing functions write into one shared Quads, which is emptied
 * before each test. Most tests read them back through drawn, as places on the target and as pixels
 * of a 100 x 100 page, and compare them with fixed numbers. The disc is tested by sampling points
 * instead, as its pieces are triangles.
 */
import { beforeEach, expect, test } from "vitest";
import type { Place } from "../assets";
import { Quads } from "./Quads";
import { filled, nineSliced, plain, tiled } from "./shapes";

/** 40 x 20 units on a page of 100 x 100 pixels, two pixels a unit; 10 units were cut off at its left. */
const trimmed = { x: 10, y: 20, w: 30, h: 20, ow: 40, oh: 20, ox: 10, oy: 0, scale: 2 } as Place;
const whole = { x: 0, y: 0, w: 40, h: 20, scale: 2 } as Place;
const quads = new Quads();
beforeEach(() => quads.clear());

/** Each rectangle as its upper left and lower right corner, and their places on the page in pixels. */
function drawn(): number[][] {
  const { positions: p, uvs: t } = quads;
  return Array.from({ length: quads.count }, (_, i) => {
    // Eight numbers a rectangle, two for each corner: the third corner, at 4, lies opposite the
    // first.
    const q = i * 8;
    const page = [t[q]!, t[q + 1]!, t[q + 4]!, t[q + 5]!].map((v) => v * 100);
    return [p[q]!, p[q + 1]!, p[q + 4]!, p[q + 5]!, ...page].map((v) => Math.round(v * 10) / 10);
  });
}
const at = (w: number, h: number) => ({ x: -w / 2, y: -h / 2, w, h });

test("a trimmed picture keeps its place in the whole", () => {
  // Drawn at twice its size: the left edge is -40 + 10 * 2 = -20, the right one -20 + 30 * 2 = 40.
  plain(quads, trimmed, 100, 100, at(80, 40));
  expect(drawn()).toEqual([[-20, -20, 40, 20, 10, 20, 70, 60]]);
});

test("borders keep their size, and shrink together where there is no room", () => {
  const sliced = { ...whole, slice: [10, 5, 10, 5] } as Place;
  nineSliced(quads, sliced, 100, 100, at(100, 100));
  expect(drawn()).toHaveLength(9);
  expect(drawn()[4]).toEqual([-40, -45, 40, 45, 20, 10, 60, 30]);
  quads.clear();
  // Borders of 10 + 10 in a width of 10 shrink to 5 each; the middle column is then empty and left
  // out, so a row has two pieces.
  nineSliced(quads, sliced, 100, 100, at(10, 100));
  expect(drawn().map((q) => [q[0], q[2]])).toEqual(
    Array(3)
      .fill([
        [-5, 0],
        [0, 5],
      ])
      .flat(),
  );
});

test("tiles are cut off at the end", () => {
  tiled(quads, whole, 100, 100, { x: 0, y: 0, w: 50, h: 20 });
  expect(drawn()).toEqual([
    [0, 0, 40, 20, 0, 0, 80, 40],
    [40, 0, 50, 20, 0, 0, 20, 40],
  ]);
});

test.each([
  ["bar", 0, 0.25, [[0, 0, 10, 20, 0, 0, 20, 40]]],
  ["bar", 1, -0.25, [[30, 0, 40, 20, 60, 0, 80, 40]]],
  ["column", 0, 0.5, [[0, 10, 40, 20, 0, 20, 80, 40]]],
  ["column", 0, 2, [[0, 0, 40, 20, 0, 0, 80, 40]]],
  ["bar", 0.5, 0, []],
] as const)("a %s filled from %f by %f", (fill, start, range, wanted) => {
  filled(quads, whole, 100, 100, { x: 0, y: 0, w: 40, h: 20 }, fill, start, range);
  expect(drawn()).toEqual(wanted);
});

test.each([
  [0, 0.25],
  [0.9, 0.3],
  [0.25, -0.6],
  [0, 1],
  [0.3, 5],
  [0, 0],
])("a disc from %f by %f covers that part of its square", (start, range) => {
  filled(quads, whole, 100, 100, { x: -50, y: -50, w: 100, h: 100 }, "radial", start, range);
  const { positions: p } = quads;
  const covers = (x: number, y: number) => {
    for (let q = 0; q < quads.count * 8; q += 8) {
      const side = (a: number, b: number) =>
        (p[q + b]! - p[q + a]!) * (y - p[q + a + 1]!) - (p[q + b + 1]! - p[q + a + 1]!) * (x - p[q + a]!);
      // The fourth corner repeats the first, so three sides decide.
      if (side(0, 2) <= 0 && side(2, 4) <= 0 && side(4, 0) <= 0) return true;
    }
    return false;
  };
  const from = Math.min(start, start + range);
  for (let i = 0; i < 40; i++) {
    // The half step keeps the points off the ends of the parts, which lie on multiples of 1/40.
    const turn = (i + 0.5) / 40;
    // Adding 10 keeps the remainder positive: from 0.9, turn 0.0125 gives 9.1125 % 1 = 0.1125,
    // inside 0.3.
    const inside = (turn - from + 10) % 1 < Math.min(Math.abs(range), 1);
    const a = turn * 2 * Math.PI;
    expect(covers(Math.cos(a) * 45, -Math.sin(a) * 45), `at ${turn}`).toBe(inside);
  }
});
