import { CAMP_ROWS, FLOORS, firstFloor } from "#content/floors";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { campCycles } from "#content/tables/stages/cycle";
import { lastStage } from "#content/tables/stages/stage";

/** Which stages use which cycles. */
export interface CycleConfig {
  /** First and last stage. */
  cStart: number;
  cEnd: number;
  /** The table of these stages. */
  name: string;
  /** First and last cycle; the stages go through them again and again. */
  cycle: [first: number, last: number];
}

declare module "#content/tab" {
  interface Tables {
    cycleConfig: Table<CycleConfig>;
  }
}

const campFloors = (camp: number): CycleConfig => ({
  cStart: firstFloor(camp),
  cEnd: firstFloor(camp) + CAMP_ROWS - 1,
  name: `tower${camp}`,
  cycle: campCycles(camp),
});

export default table<CycleConfig>({
  1: { cStart: 70101, cEnd: 70120, name: "stage", cycle: [1, 20] },
  2: { cStart: 70121, cEnd: 70140, name: "stage", cycle: [21, 40] },
  3: { cStart: 70141, cEnd: 70160, name: "stage", cycle: [41, 60] },
  // From here on they take turns.
  5: { cStart: 70161, cEnd: lastStage, name: "stage", cycle: [21, 60] },
  4: { cStart: firstFloor(5), cEnd: firstFloor(5) + FLOORS - 1, name: "tower", cycle: [101, 130] },
  11: campFloors(1),
  12: campFloors(2),
  13: campFloors(3),
  14: campFloors(4),
});
