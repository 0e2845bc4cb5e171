import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { mainWaves, towerWaves } from "#content/tables/stages/stageInfo";
import { round, wavesAt } from "#content/waves";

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

/** Every fifth stage ends with a boss. */
const cycles = (from: number, pawnReplace?: number) =>
  each(from, from + round - 1, (id): Cycle => {
    const n = id - from + 1;
    return { mlWave: mainWaves[wavesAt(n - 1, !!pawnReplace)], mlType: n % 5 ? undefined : [3], pawnReplace };
  });

/** The main line goes through its waves a second time with harder enemies, and a third time with others. */
export default table<Cycle>({
  ...cycles(1),
  ...cycles(1 + round, 1),
  ...cycles(1 + 2 * round, 2),
  ...each(101, 105, (n) => ({ wave: towerWaves[n - 101] })),
});
