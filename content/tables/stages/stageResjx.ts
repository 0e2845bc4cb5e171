import { type Cell, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** The performance dungeon: a guest to protect from every wave. */
export interface KpiStage extends StageRow {
  lv: number;
  /** Waves, rows of stageInfo. */
  wave: number[];
  /** The guest (a heroBase row), its level and place. */
  xl: number;
  lv1: number;
  wz: Cell;
  /** Present: the next wave comes as soon as the field is empty. */
  tq?: 1;
}

declare module "#content/tab" {
  interface Tables {
    stageResjx: Table<KpiStage>;
  }
}

export default table<KpiStage>(
  each(1, 12, (tier) => ({
    lv: 5 * tier,
    morale: 1 + 1.2 * tier,
    wave: [30001, 30002, 30003, 30004, 30005, 30006],
    // The inspector has come to see how we work.
    xl: 153,
    lv1: 5 * tier,
    wz: [19, 22],
    tq: 1,
  })),
);
