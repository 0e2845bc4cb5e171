import { HONEY } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { TIER } from "#content/tables/union/unionScience";

/** A level of a job's recipe, which everybody drinks. Its id is the job and the level in four digits. */
export interface UnionSkill {
  lv: number;
  /** The level that all five ingredients need for it. */
  lvM: number;
  /** A skillBase row. */
  skill: number;
  /** What this level costs. */
  cost: Price;
  /** Power for all heroes. */
  ab?: number;
}

declare module "#content/tab" {
  interface Tables {
    unionScienceA: Table<UnionSkill>;
  }
}

const prices = [10, 25, 50, 90, 150];
/** The first recipe's skill; those of the other jobs follow it. */
const IRON_BELLY = 2021;

export default table<UnionSkill>(
  Object.fromEntries(
    [1, 2, 3, 4].flatMap((job) =>
      prices.map((price, i): [number, UnionSkill] => {
        const lv = i + 1;
        return [
          10_000 * job + lv,
          { lv, lvM: TIER * lv, skill: IRON_BELLY + job - 1, cost: [HONEY, price], ab: 10 * lv },
        ];
      }),
    ),
  ),
);
