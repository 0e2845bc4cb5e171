import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What lies in a gift box. */
export interface ItemGift {
  /** 0 gives all of it, 1 and 3 let the player choose one, 2 gives what idle work earns in so many minutes. */
  type?: 1 | 2 | 3;
  reward: Price[];
  /** Shows what is in it. */
  tips?: 1;
}

declare module "#content/tab" {
  interface Tables {
    itemGift: Table<ItemGift>;
  }
}

export default table<ItemGift>({
  // A bag of change, a box of groceries, two hours of work, a box with the fragments of one hero, half an hour of work.
  102001: { reward: [[1, 500]], tips: 1 },
  102002: {
    reward: [
      [1, 1000],
      [100001, 20],
    ],
    tips: 1,
  },
  102003: { type: 2, reward: [[1, 120]] },
  102004: {
    type: 1,
    reward: [
      [103101, 10],
      [103103, 10],
      [103111, 10],
    ],
  },
  102005: { type: 2, reward: [[1, 30]] },
});
