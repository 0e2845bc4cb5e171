import { DIAMONDS, FAIR_TICKET, FEAST, LUNCH, MEDALS, PURSE, STAR_TICKET, TEA, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { PRODUCT } from "#content/tables/offers/recharge";

/** The offer for a player's first purchase, by its run (activityOpen). */
export interface FirstPurchase {
  id: number;
  rechargeId: number;
  /** For each of three days. */
  gift: Price[][];
  /** A fight that shows the hero who comes along, a row of jssy. */
  skillShow: number;
}

declare module "#content/tab" {
  interface Tables {
    firstRecharge: Table<FirstPurchase>;
  }
}

const NEONARD = 104;

export default table<FirstPurchase>(
  withId<FirstPurchase>({
    51: {
      rechargeId: PRODUCT.starter,
      gift: [
        [
          [NEONARD, 1],
          [DIAMONDS, 300],
          [MEDALS, 20],
          [PURSE, 10],
        ],
        [
          [FAIR_TICKET, 5],
          [TREASURE_TICKET, 2],
          [TEA, 5],
          [LUNCH, 4],
        ],
        [
          [STAR_TICKET, 3],
          [MEDALS, 60],
          [FAIR_TICKET, 5],
          [FEAST, 2],
        ],
      ],
      skillShow: 1,
    },
  }),
);
