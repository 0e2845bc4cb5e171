/*
 * One pack under key 1, whose gift pairs an item with a count: 200 medals and 60 diamonds for 6
 * yuan. The key is what fastCash in item.ts names.
 */
import { DIAMONDS, MEDALS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Packs that are sold for real money. */
export interface CashGift {
  name: string;
  /** In yuan. */
  price: number;
  gift: Price[];
}

declare module "#content/tab" {
  interface Tables {
    cashGift: Table<CashGift>;
  }
}

export default table<CashGift>({
  1: {
    name: "勋章一大把",
    price: 6,
    gift: [
      [MEDALS, 200],
      [DIAMONDS, 60],
    ],
  },
});
