import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { mainWaves, officeChief, officeWaves } from "#content/tables/stages/stageInfo";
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
  /** The tower's enemies to be named, the chief first: rows of pawn. */
  yx?: number[];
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

/** Nine small offices take turns below each of the three large ones. */
const [SMALL, LARGE] = [9, 3];
const office = (block: number, floor: number): Cycle => {
  const who = floor < SMALL ? (floor + 3 * block) % SMALL : SMALL + (block % LARGE);
  return { wave: officeWaves[who], yx: [officeChief(who)] };
};
/** The towers of the camps have a block each, and nobody at the box above it. */
export const campCycles = (camp: number): [first: number, last: number] => [120 + 11 * camp, 130 + 11 * camp];
const campBlock = (camp: number) => {
  const [first, last] = campCycles(camp);
  return each(first, last, (id): Cycle => (id === last ? {} : office(camp, id - first)));
};

/** The main line goes through its waves a second time with harder enemies, and a third time with others. */
export default table<Cycle>({
  ...cycles(1),
  ...cycles(1 + round, 1),
  ...cycles(1 + 2 * round, 2),
  ...each(101, 130, (id) => office(Math.floor((id - 101) / 10), (id - 101) % 10)),
  ...campBlock(1),
  ...campBlock(2),
  ...campBlock(3),
  ...campBlock(4),
});
