import { CHILI_OIL, DIAMONDS, GOLD, MEDALS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What the towers of the camps pay every day, by all floors passed there together. */
export interface TowerDaily {
  /** From so many floors on. */
  gq: number;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    towerJ: Table<TowerDaily>;
  }
}

const steps = [1, 5, 10, 20, 30, 45, 60, 80, 100, 130, 160, 200, 264];

/** The last row holds for all that comes after it. */
export default table<TowerDaily>(
  Object.fromEntries(
    steps.map((gq, i) => [
      i + 1,
      {
        gq,
        reward: [
          [GOLD, 2000 * (i + 1)],
          [DIAMONDS, 5 + i],
          [MEDALS, 3 + 2 * i],
          [CHILI_OIL, 20 + 10 * i],
        ],
      },
    ]),
  ),
);
