import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The master badge of a seat: the bonus of its pieces by their lowest quality, in per mille. */
export interface WeaponSet {
  /** The quality, and how many pieces must have it. */
  lv: number;
  num: number;
  /** Attack, defence, hit points, power. */
  ac: number;
  dc: number;
  hc: number;
  sc: number;
  /** What the crew thinks of it. */
  des: string;
}

declare module "#content/tab" {
  interface Tables {
    weaponM: Table<WeaponSet>;
  }
}

const bonuses = [10, 30, 60, 100, 140, 200];

export default table<WeaponSet>(
  each(1, bonuses.length, (lv) => {
    const bonus = bonuses[lv - 1]!;
    return { lv, num: 4, ac: bonus, dc: bonus, hc: bonus, sc: bonus, des: `EQUIP_MASTER_${lv}` };
  }),
);
