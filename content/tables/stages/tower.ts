import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Floors of the tower. */
export interface TowerStage extends StageRow {
  lv: number;
}

declare module "#content/tab" {
  interface Tables {
    tower: Table<TowerStage>;
  }
}

/** Thirty floors. */
export default table<TowerStage>(
  each(30001, 30030, (id) => {
    const floor = id - 30000;
    return { lv: 2 * floor, morale: 0.75 + 0.2 * floor };
  }),
);
