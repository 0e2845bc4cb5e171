import { CAMP_ROWS, FLOORS, firstFloor } from "#content/floors";
import { STAGES } from "#content/places";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { campCycles } from "#content/tables/stages/cycle";
import { endStage, firstStage } from "#content/tables/stages/stage";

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
  1: { cStart: firstStage, cEnd: endStage, name: "stage", cycle: [1, STAGES] },
  4: { cStart: firstFloor(5), cEnd: firstFloor(5) + FLOORS - 1, name: "tower", cycle: [1101, 1130] },
  11: campFloors(1),
  12: campFloors(2),
  13: campFloors(3),
  14: campFloors(4),
});
