import { DIAMONDS, RESUMES } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Rewards for climbing all four towers of the camps, by the lowest of them. */
export interface TowerProgress {
  id: number;
  /** Floors that must be passed in each. */
  tg: number;
  jd: Price[];
}

declare module "#content/tab" {
  interface Tables {
    towerJD: Table<TowerProgress>;
  }
}

const steps = [1, 3, 5, 8, 12, 16, 20, 25, 30, 36, 42, 48, 54, 60, 66];

export default table<TowerProgress>(
  withId<TowerProgress>(
    Object.fromEntries(
      steps.map((tg, i) => [
        i + 1,
        {
          tg,
          jd: [
            [DIAMONDS, 15 + 3 * i],
            [RESUMES, 1 + Math.floor(i / 5)],
          ],
        },
      ]),
    ),
  ),
);
