import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How the pieces of equipment rise in quality, by kind. */
export interface WeaponQuality {
  /** By quality, the level at which the next one must be taken, and its cost in items 3. */
  quLv: number[];
  quCost: number[];
}

declare module "#content/tab" {
  interface Tables {
    weaponC: Table<WeaponQuality>;
  }
}

export default table<WeaponQuality>(
  each(1, 4, () => ({ quLv: [10, 20, 35, 55, 80], quCost: [60, 200, 600, 1600, 4000] })),
);
