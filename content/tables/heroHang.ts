import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Awakenings; the key is hero x 100 + awakening. */
export interface Awakening {
  /** Per mille for each step of progress, and once. */
  atk: number;
  hp: number;
  aA: number;
  hA: number;
  /** Attributes for each step of progress, and once. */
  sA: AttrValue[];
  sAA: AttrValue[];
  /** Levels added to the hero's skills. */
  skill?: number;
  skillA?: number;
}

declare module "#content/tab" {
  interface Tables {
    heroHang: Table<Awakening>;
  }
}

const stages = 5;

export default table<Awakening>(
  Object.fromEntries(
    [101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 112].flatMap((hero) =>
      Array.from({ length: stages }, (_, i): [number, Awakening] => [
        hero * 100 + i + 1,
        {
          atk: 4,
          hp: 4,
          aA: 30 * i,
          hA: 30 * i,
          sA: [[attr.crit, 1]],
          sAA: [[attr.critDamage, 20 * i]],
          skill: i > 1 ? 1 : 0,
          skillA: i > 3 ? 1 : 0,
        },
      ]),
    ),
  ),
);
