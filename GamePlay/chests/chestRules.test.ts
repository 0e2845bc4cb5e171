/*
 * Checks the chest rules against the generated tables, mostly working out the expected values from
 * the rows themselves.
 */
import { beforeAll, expect, test } from "vitest";
import { fillTab, tab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { batchOf, contentsOf, drawn, poured, stepsDue } from "./chestRules";

beforeAll(() => fillTab(tables));
const kinds = Object.keys(tables.chest!.rows).map(Number);

test.each(kinds)("chest %i holds what its odds say", (kind) => {
  // Luck is the middle of each of a thousand equal slices, 0.0005, 0.0015 and so on, so the result
  // is the same on each run. An item with 5 percent is drawn 50 times, at 0.1 each.
  const tries = 1000;
  const counts = new Map<number, number>();
  for (let i = 0; i < tries; i++) {
    const [item] = drawn(kind, (i + 0.5) / tries);
    counts.set(item, (counts.get(item) ?? 0) + 100 / tries);
  }
  // All of a hundred percent is spoken for.
  for (const [item, percent] of contentsOf(kind)) expect(counts.get(item)).toBeCloseTo(percent);
  // This also fails when one item stands twice in a list.
  expect(counts.size).toBe(contentsOf(kind).length);
});

test("the score pays step after step, and begins anew after the last", () => {
  const costs = Object.values(tab.chestObtain).map((step) => step!.sc);
  const cycle = costs.reduce((sum, cost) => sum + cost, 0);
  const last = costs.length;
  // One whole cycle pays each step once, wherever it begins. The last case crosses from the last
  // step to the first.
  expect([
    stepsDue({ score: costs[0]! - 1, progress: 1 }),
    stepsDue({ score: cycle, progress: 1 }),
    stepsDue({ score: cycle, progress: 4 }),
    stepsDue({ score: costs[last - 1]! + costs[0]!, progress: last }),
  ]).toEqual([0, last, last, 2]);
});

test("a full cup is a new level, several at once if need be, and the last cup stays full", () => {
  const [first, second] = [tab.chestLv[1]!.exp, tab.chestLv[2]!.exp];
  expect(poured({ level: 1, exp: first - 1 }, 1)).toEqual({ level: 2, exp: 0 });
  expect(poured({ level: 1, exp: 0 }, first + second + 3)).toEqual({ level: 3, exp: 3 });
  const top = Math.max(...Object.keys(tab.chestLv).map(Number));
  expect(poured({ level: top, exp: 0 }, 1e6)).toEqual({ level: top, exp: tab.chestLv[top]!.exp });
});

test("ten at most are opened at once, until late stages and many chests allow more", () => {
  // Stage and number must both suffice: 99 chests at 70120 and 29 at 70121 still give ten.
  expect([batchOf(0, 70160), batchOf(3, 70103), batchOf(99, 70120), batchOf(29, 70121), batchOf(99, 70121)]).toEqual([
    0, 3, 10, 10, 30,
  ]);
});
