import type { Table } from "#content/tab";
import { table } from "#content/table";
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

export default table<CycleConfig>({
  1: { cStart: 70101, cEnd: 70120, name: "stage", cycle: [1, 20] },
  2: { cStart: 70121, cEnd: 70140, name: "stage", cycle: [21, 40] },
  3: { cStart: 70141, cEnd: 70160, name: "stage", cycle: [41, 60] },
  // From here on they take turns.
  5: { cStart: 70161, cEnd: lastStage, name: "stage", cycle: [21, 60] },
  4: { cStart: 30001, cEnd: 30030, name: "tower", cycle: [101, 105] },
});
