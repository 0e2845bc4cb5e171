/*
 * Checks how the stage bar fills by time and by kills, its limits included.
 */
import { expect, test } from "vitest";
import { killProgress, timeProgress } from "./stageProgress";

// With phases of 20 and 40 seconds, second 10 is half of 0.6, and second 40 is 0.6 plus half of
// 0.4.
test("two phases share the bar, one fills it", () => {
  const at = (seconds: number, mlType: number[]) => timeProgress([20, 40], 1000 * seconds, { mlType });
  expect([at(10, [2]), at(40, [2]), at(99, [2])]).toEqual([0.3, 0.8, 1]);
  expect([at(10, [3]), at(99, [])]).toEqual([0.5, 1]);
});

test("a boss counts only where nobody else is", () => {
  expect([killProgress(300, 200, 200), killProgress(300, 0, 200), killProgress(300, 150, 0)]).toEqual([0.5, 1, 0.5]);
  expect(killProgress(0, 0, 0)).toBe(0);
});
