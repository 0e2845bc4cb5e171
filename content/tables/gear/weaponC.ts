import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How the pieces of equipment rise in quality, by kind. */
export interface WeaponQuality {
  /** By quality, the level at which the next one must be taken, and its cost in items 3. The last one ends the levels, too. */
  quLv: number[];
  quCost: number[];
}

declare module "#content/tab" {
  interface Tables {
    weaponC: Table<WeaponQuality>;
  }
}

export const qualityLevels = [10, 20, 35, 55, 80];

export default table<WeaponQuality>(each(1, 4, () => ({ quLv: qualityLevels, quCost: [10, 40, 100, 250, 600] })));
