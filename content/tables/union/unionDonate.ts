import { DIAMONDS, GOLD } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A kind of donation: free, for gold, for diamonds. */
export interface UnionDonate {
  /** Its name. */
  des: string;
  /** How often a day. */
  max: number;
  /** What the fund gains. */
  exp: number;
  cost: Price;
  /** Coins of the union for whoever gives. */
  contribute: number;
}

declare module "#content/tab" {
  interface Tables {
    unionDonate: Table<UnionDonate>;
  }
}

export default table<UnionDonate>({
  1: { des: "点心", max: 2, exp: 20, cost: [GOLD, 0], contribute: 10 },
  2: { des: "套餐", max: 3, exp: 20, cost: [GOLD, 500], contribute: 10 },
  3: { des: "大餐", max: 3, exp: 50, cost: [DIAMONDS, 60], contribute: 30 },
});
