/*
 * Builds the table of wishes for union members: each row pairs an item and its amount with the
 * union level it takes, which rises from 1 to 6 down the list.
 */
import {
  BUN,
  CAMP_TICKET,
  CHILI_OIL,
  FAIR_TICKET,
  MEDALS,
  MINING_DRILL,
  POLISH,
  RIDE_TICKET,
  TEA,
  TOWER_TICKET,
  TREASURE_TICKET,
  VAULT_TICKET,
} from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a member can wish for. */
export interface UnionHG {
  /** Its place in the list. */
  order: number;
  reward: Price;
  /** The level of the union that it takes. */
  unionLv: number;
}

declare module "#content/tab" {
  interface Tables {
    unionHG: Table<UnionHG>;
  }
}

/**
 * The rest parameter gathers the last two arguments into one Price: wish(6, 2, MINING_DRILL, 10)
 * gives order 6, unionLv 2 and reward [MINING_DRILL, 10].
 */
const wish = (order: number, unionLv: number, ...reward: Price): UnionHG => ({ order, reward, unionLv });

export default table<UnionHG>({
  1: wish(1, 1, TEA, 2),
  2: wish(2, 1, MEDALS, 5),
  3: wish(3, 1, CHILI_OIL, 50),
  4: wish(4, 1, POLISH, 20),
  5: wish(5, 1, BUN, 2),
  6: wish(6, 2, MINING_DRILL, 10),
  7: wish(7, 2, TOWER_TICKET, 1),
  8: wish(8, 3, VAULT_TICKET, 1),
  9: wish(9, 3, RIDE_TICKET, 1),
  10: wish(10, 4, TREASURE_TICKET, 1),
  11: wish(11, 5, FAIR_TICKET, 1),
  12: wish(12, 6, CAMP_TICKET, 1),
});
