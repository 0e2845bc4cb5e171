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
  /** Power: at level 1, by level and by quality, as the attributes. */
  sc: number;
  scG: number;
  scE: number[];
}

declare module "#content/tab" {
  interface Tables {
    weapon: Table<Weapon>;
  }
}

const byQuality = (step: number) => [step, 2 * step, 4 * step, 7 * step, 12 * step];

/** Ten hit points are worth one point of attack. */
const piece = (name: string, attrT: 1 | 2, attrN: number, attrG: number, quality: number): Weapon => {
  const worth = attrT === 1 ? 1 : 0.1;
  return {
    ...{ name, attrT, attrN, attrG, attrE: byQuality(quality) },
    ...{ sc: attrN * worth, scG: attrG * worth, scE: byQuality(quality * worth) },
  };
};

/** The four pieces that every hero wears. */
export default table<Weapon>({
  1: piece("趁手家伙", 1, 12, 2, 20),
  2: piece("厚围裙", 2, 130, 20, 200),
  3: piece("安全帽", 2, 100, 16, 160),
  4: piece("跑腿鞋", 1, 9, 1.5, 15),
});
