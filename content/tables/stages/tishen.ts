import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** The battle of the trial version. Who comes is drawn anew in each run. */
export interface DemoStage extends StageRow {
  lv: number;
  /** Waves, rows of stageInfo. */
  wave: number[];
  /** Who stands behind them from the start. */
  xl: number;
  /** Present: the next wave comes as soon as the field is empty. */
  tq?: 1;
}

declare module "#content/tab" {
  interface Tables {
    tishen: Table<DemoStage>;
  }
}

export default table<DemoStage>({ 160101: { lv: 400, wave: [30001, 30002, 30003, 30004], xl: 221, tq: 1 } });
