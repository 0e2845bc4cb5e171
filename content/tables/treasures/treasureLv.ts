import { GOLD, POLISH } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Levels to which treasures are refined. */
export interface TreasureLevel {
  /** What it takes to come here from the level before, by the treasure's lvType. */
  cost: Price[];
  cost1: Price[];
  cost2: Price[];
  cost3: Price[];
  /** The lord's level that it asks for. */
  lvLimit: number;
  /** What it adds to the treasure's power. */
  sc: number;
}

declare module "#content/tab" {
  interface Tables {
    treasureLv: Table<TreasureLevel>;
  }
}

const LEVELS = 30;

export default table<TreasureLevel>(
  each(1, LEVELS, (level) => {
    const price = (share: number): Price[] => [
      [POLISH, Math.round(share * (4 + 2 * level))],
      [GOLD, Math.round(share * 500 * level)],
    ];
    return {
      cost: price(1),
      cost1: price(1.5),
      cost2: price(2),
      cost3: price(3),
      lvLimit: 10 + 3 * level,
      sc: 2 * level,
    };
  }),
);
