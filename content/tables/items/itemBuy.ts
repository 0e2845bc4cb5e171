import { DIAMONDS } from "#content/items";
import type { Price } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

export type { Price };

/** Items that can be bought at any time. */
export interface ItemBuy {
  /** Price of the first purchase, the second …; the last holds for all further ones. */
  prN: Price[];
  /** Purchases a day, or else the most at once. */
  limitDay?: number;
  limit?: number;
  /** Talents of this type allow more a day. */
  Talent_type?: number;
  /** A higher VIP level may buy more. */
  talent?: 1;
}

declare module "#content/tab" {
  interface Tables {
    itemBuy: Table<ItemBuy>;
  }
}

export const diamonds = (...prices: number[]): Price[] => prices.map((n) => [DIAMONDS, n]);

/** The tickets of itemTime, and what stages of growth cost. */
export default table<ItemBuy>({
  100001: { prN: diamonds(5), limit: 999 },
  100006: { prN: diamonds(60), limitDay: 20 },
  100008: { prN: diamonds(20, 20, 30, 30, 50), limitDay: 10 },
  100013: { prN: diamonds(50), limitDay: 10 },
  100018: { prN: diamonds(50), limitDay: 20 },
  140001: { prN: diamonds(20, 30, 50), limitDay: 5 },
  140002: { prN: diamonds(30, 50, 80), limitDay: 3 },
  140003: { prN: diamonds(30, 50, 80), limitDay: 3 },
  140004: { prN: diamonds(5), limitDay: 20 },
  140005: { prN: diamonds(50, 100), limitDay: 2 },
});
