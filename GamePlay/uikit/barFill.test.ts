/*
 * Compares to three decimals: 5 points lie two thirds of the way from 3 to 6, hence 0.26 + 2/3 *
 * 0.34 = 0.487.
 */
import { expect, test } from "vitest";
import { barFill } from "./barFill";

/**
 * One mark per need; past the last need the bar is full, even beyond a mark of 0.94.
 */
const [fights, guests] = [
  [0.26, 0.6, 0.94],
  [0.15, 0.45, 0.75, 1],
];
test.each<[points: number, needs: number[], marks: number[] | undefined, fill: number]>([
  [0, [30, 60], undefined, 0],
  [15, [30, 60], undefined, 0.25],
  [45, [30, 60], undefined, 0.75],
  [60, [30, 60], undefined, 1],
  [3, [3, 6, 10], fights, 0.26],
  [5, [3, 6, 10], fights, 0.487],
  [10, [3, 6, 10], fights, 1],
  [150, [100, 200, 300, 400], guests, 0.3],
  [900, [100, 200, 300, 400], guests, 1],
  [50, [], guests, 0],
])("%d points where gifts ask for %j, at %j", (points, needs, marks, fill) =>
  expect(barFill(points, needs, marks)).toBeCloseTo(fill, 3),
);
