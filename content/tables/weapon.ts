import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Equipment of the formation's seats. */
export interface Weapon {
  name: string;
  /** 1 attack, 2 hit points. */
  attrT: 1 | 2;
  /** At level 1, and added by every further level. */
  attrN: number;
  attrG: number;
  /** Added by quality, from the second on. */
  attrE: number[];
}

declare module "#content/tab" {
  interface Tables {
    weapon: Table<Weapon>;
  }
}

const byQuality = (step: number) => [step, 2 * step, 4 * step, 7 * step, 12 * step];

/** The four pieces that every hero wears. */
export default table<Weapon>({
  1: { name: "趁手家伙", attrT: 1, attrN: 12, attrG: 2, attrE: byQuality(20) },
  2: { name: "厚围裙", attrT: 2, attrN: 130, attrG: 20, attrE: byQuality(200) },
  3: { name: "安全帽", attrT: 2, attrN: 100, attrG: 16, attrE: byQuality(160) },
  4: { name: "跑腿鞋", attrT: 1, attrN: 9, attrG: 1.5, attrE: byQuality(15) },
});
