import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { mainWaves, towerWaves } from "#content/tables/stageInfo";

/** Sets of waves that stages go through in turn. */
export interface Cycle {
  /** The main line's waves, each a list of stageInfo rows. */
  mlWave?: number[][];
  /** What is special about its stages: 2 two phases, 3 a boss at the end. */
  mlType?: number[];
  /** Pawns that are replaced, a row of pawnRpl. */
  pawnReplace?: number;
  /** The tower's waves in order, rows of stageInfo. */
  wave?: number[];
}

declare module "#content/tab" {
  interface Tables {
    cycle: Table<Cycle>;
  }
}

/** Every fifth set ends with a boss. */
const special = (n: number) => (n % 5 ? undefined : [3]);

/** The main line goes through its waves a second time with harder enemies, and a third time with both. */
export default table<Cycle>({
  ...each(1, 10, (n) => ({ mlWave: mainWaves[n - 1], mlType: special(n) })),
  ...each(11, 20, (n) => ({ mlWave: mainWaves[n - 11], mlType: special(n), pawnReplace: 1 })),
  ...each(21, 30, (n) => ({ mlWave: mainWaves[n - 21], mlType: special(n), pawnReplace: 2 })),
  ...each(101, 105, (n) => ({ wave: towerWaves[n - 101] })),
});
