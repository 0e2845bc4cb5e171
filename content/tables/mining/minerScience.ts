import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The mine's science; the key is group x 100 + level. */
export interface MinerScience {
  /** Per mille. */
  atk: number;
  hp: number;
  sA: AttrValue[];
  /** 1 takes thousandths off a drill's wait, 2 lets more drills come back. */
  effect?: [kind: number, value: number];
}

declare module "#content/tab" {
  interface Tables {
    minerScience: Table<MinerScience>;
  }
}

/** Three groups of ten levels: attack, hit points, both. */
export default table<MinerScience>(
  Object.fromEntries(
    [1, 2, 3].flatMap((group) =>
      Array.from({ length: 10 }, (_, i): [number, MinerScience] => [
        group * 100 + i + 1,
        { atk: group === 2 ? 0 : 5 * (i + 1), hp: group === 1 ? 0 : 5 * (i + 1), sA: [[attr.atkValue, i + 1]] },
      ]),
    ),
  ),
);
