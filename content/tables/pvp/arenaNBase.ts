import { CUP_COINS, DIAMONDS, FAIR_TICKET, LUNCH } from "#content/items";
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
      [DIAMONDS, 100],
      [FAIR_TICKET, 2],
      [LUNCH, 1],
    ],
    sr0: [
      [DIAMONDS, 1000],
      [CUP_COINS, 800],
    ],
  },
});
