/*
 * Lists what an arena player earns by number of fights, with targets of 2, 5 and 8, and adds the
 * table's type to the shared Tables interface.
 */
import { CUP_COINS, DIAMONDS, FAIR_TICKET } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** For so many fights a day. */
export interface FightsReward {
  /**
   * Written by hand, so it has to be kept equal to the row's key.
   */
  id: number;
  num: number;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    arenaDayReward: Table<FightsReward>;
  }
}

export default table<FightsReward>({
  1: { id: 1, num: 2, reward: [[CUP_COINS, 20]] },
  2: { id: 2, num: 5, reward: [[DIAMONDS, 30]] },
  3: { id: 3, num: 8, reward: [[FAIR_TICKET, 1]] },
});
