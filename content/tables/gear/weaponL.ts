import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { qualityLevels } from "#content/tables/gear/weaponC";

/** What levels of equipment cost, a row for each stretch of levels. */
export interface WeaponLevels {
  /** The first and the last. */
  lv: [from: number, to: number];
  /** Items 3 for a level. */
  cost1: number;
}

declare module "#content/tab" {
  interface Tables {
    weaponL: Table<WeaponLevels>;
  }
}

/** A level costs more from each new quality on. */
const prices = [1, 4, 10, 24, 50];

export default table<WeaponLevels>(
  each(1, prices.length, (n) => ({
    lv: [qualityLevels[n - 2] ?? 1, qualityLevels[n - 1]! - 1],
    cost1: prices[n - 1]!,
  })),
);
