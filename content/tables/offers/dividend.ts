import { DIAMONDS } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What the dividend card pays day by day; after the last one it begins anew. */
export interface Dividend {
  /** As players read it. */
  value: number;
  gift: Price[];
}

declare module "#content/tab" {
  interface Tables {
    dividend: Table<Dividend>;
  }
}

/** Business has its ups and downs, and every tenth day is a good one. */
const paid = [10, 15, 12, 20, 15, 10, 18, 12, 15, 50];
export default table<Dividend>(
  each(1, 30, (day) => {
    const value = paid[(day - 1) % paid.length]!;
    return { value, gift: [[DIAMONDS, value]] };
  }),
);
