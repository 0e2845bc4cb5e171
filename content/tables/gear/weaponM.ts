import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Bonus of four pieces by their lowest quality, in per mille. */
export interface WeaponSet {
  /** The quality. */
  lv: number;
  /** Attack, defence, hit points, power. */
  ac: number;
  dc: number;
  hc: number;
  sc: number;
}

declare module "#content/tab" {
  interface Tables {
    weaponM: Table<WeaponSet>;
  }
}

/** From the second quality on. */
export default table<WeaponSet>(
  each(2, 6, (lv) => {
    const bonus = 15 * (lv - 1);
    return { lv, ac: bonus, dc: bonus, hc: bonus, sc: bonus };
  }),
);
