import type { Table } from "#content/tab";
import { table } from "#content/table";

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

export default table<WeaponLevels>({
  1: { lv: [1, 10], cost1: 6 },
  2: { lv: [11, 20], cost1: 15 },
  3: { lv: [21, 35], cost1: 30 },
  4: { lv: [36, 55], cost1: 60 },
  5: { lv: [56, 80], cost1: 120 },
  6: { lv: [81, 300], cost1: 240 },
});
