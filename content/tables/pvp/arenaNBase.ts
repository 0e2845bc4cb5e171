import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The city's cup. */
export interface CityCup {
  /** What its champion treats the whole street to. */
  sr: Price[];
  /** What the champion keeps. */
  sr0: Price[];
}

declare module "#content/tab" {
  interface Tables {
    arenaNBase: Table<CityCup>;
  }
}

export default table<CityCup>({
  1: {
    sr: [
      [2, 100],
      [100006, 2],
      [102005, 1],
    ],
    sr0: [
      [2, 1000],
      [4, 800],
    ],
  },
});
