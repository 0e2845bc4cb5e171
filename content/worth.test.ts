/*
 * Checks the value of offers against the real tables, which have to be filled in before anything
 * is priced.
 */
import { beforeAll, expect, test } from "vitest";
import { DIAMONDS, FAIR_TICKET, GOLD, MEDALS } from "./items";
import { fillTab } from "./tab";
import { tables } from "./tables.gen";
import { savedBy, worth, worthInYuan } from "./worth";

beforeAll(() => fillTab(tables));

test("an offer is worth what its things cost in the shop, and never more", () => {
  const NEON = 104;
  expect(worth([[DIAMONDS, 300]])).toBe(300);
  expect(
    worth([
      [MEDALS, 20],
      [GOLD, 50_000],
      [FAIR_TICKET, 2],
    ]),
  ).toBe(20 * 5 + 2 * 60);
  expect(worth([[NEON, 1]])).toBe(15 * 60);
  expect(worthInYuan([[DIAMONDS, 129]])).toBe(12);
  // Twenty medals are worth 100, so a price of 30 saves 70 percent; gold is worth 0 and can save
  // nothing.
  expect([savedBy([[MEDALS, 20]], 30), savedBy([[MEDALS, 20]], 100), savedBy([[GOLD, 1]], 10)]).toEqual([70, 0, 0]);
});
