/*
 * Holds a single goal: ten videos within one day bring 50 diamonds, and the next day the count
 * starts again from nothing.
 */
import { DIAMONDS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What watching many videos brings. */
export interface AdCount {
  count: number;
  /** Counted anew each day. */
  cycle?: 1;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    adCount: Table<AdCount>;
  }
}

export default table<AdCount>({ 1: { count: 10, cycle: 1, reward: [[DIAMONDS, 50]] } });
