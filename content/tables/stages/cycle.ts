import { officeAt } from "#content/floors";
import { listOf, ROUND, STAGES } from "#content/places";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { mainWaves, officeChief, officeWaves } from "#content/tables/stages/stageInfo";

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

/** Every stage of the main line has one of its number; every fifth ends with a boss. */
const street = each(1, STAGES, (n): Cycle => {
  const pawnReplace = n > ROUND ? Math.ceil(n / 10) : undefined;
  return { mlWave: mainWaves[listOf(n)], mlType: n % 5 ? undefined : [3], pawnReplace };
});

const office = (block: number, floor: number): Cycle => {
  const who = officeAt(block, floor);
  return { wave: officeWaves[who], yx: [officeChief(who)] };
};
/** The towers of the camps have a block each, and nobody at the box above it. */
export const campCycles = (camp: number): [first: number, last: number] => [1120 + 11 * camp, 1130 + 11 * camp];
const campBlock = (camp: number) => {
  const [first, last] = campCycles(camp);
  return each(first, last, (id): Cycle => (id === last ? {} : office(camp, id - first)));
};

export default table<Cycle>({
  ...street,
  ...each(1101, 1130, (id) => office(Math.floor((id - 1101) / 10), (id - 1101) % 10)),
  ...campBlock(1),
  ...campBlock(2),
  ...campBlock(3),
  ...campBlock(4),
});
