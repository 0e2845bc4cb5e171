/*
 * Cuts a picture of three pieces with keepPart and checks which rectangles are left, and that
 * their places on the page shrink in proportion.
 */
import { expect, test } from "vitest";
import { keepPart } from "./keepPart";
import { Quads } from "./Quads";

test("a part of a stretched picture stays where it was, pixel by pixel", () => {
  const bar = { x: -50, y: -10, w: 100, h: 20 };
  const make = () => {
    const quads = new Quads();
    // A left end, a stretched middle and a right end.
    quads.add(-50, -10, -40, 10, 0, 0, 0.25, 1);
    quads.add(-40, -10, 40, 10, 0.25, 0, 0.75, 1);
    quads.add(40, -10, 50, 10, 0.75, 0, 1, 1);
    return quads;
  };
  const left = (q: Quads) =>
    Array.from({ length: q.count }, (_, i) => [
      q.positions[i * 8],
      q.positions[i * 8 + 4],
      q.uvs[i * 8],
      q.uvs[i * 8 + 4],
    ]);
  const half = make();
  // The cut is at x 0, halfway through the middle piece, so its u ends halfway between 0.25 and
  // 0.75.
  keepPart(half, bar, "bar", 0, 0.5);
  expect(left(half)).toEqual([
    [-50, -40, 0, 0.25],
    [-40, 0, 0.25, 0.5],
  ]);
  const end = make();
  // Starts at x 45, halfway through the right end, hence u 0.875.
  keepPart(end, bar, "bar", 0.95, 1);
  expect(left(end)).toEqual([[45, 50, 0.875, 1]]);
  const low = make();
  // Columns count from the bottom: the upper edge moves to y 5, three quarters down, so v starts
  // at 0.75.
  keepPart(low, bar, "column", 0, 0.25);
  expect([low.count, low.positions[1], low.positions[5], low.uvs[1], low.uvs[5]]).toEqual([3, 5, 10, 0.75, 1]);
  const none = make();
  keepPart(none, bar, "bar", 0, 0);
  expect(none.count).toBe(0);
});
