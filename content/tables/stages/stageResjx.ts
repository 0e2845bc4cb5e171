import { PRAISE } from "#content/items";
import { type Cell, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { TIERS, type TierRow, tier } from "#content/tiers";

/** The performance dungeon: a guest to protect from every wave. */
export interface KpiStage extends TierRow {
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

/** Who holds a crowd off. */
const shine = [105, 102, 104, 115, 109, 120];

export default table<KpiStage>(
  each(1, TIERS, (n) => {
    const row = tier(n, PRAISE, (stage) => 5 * (10 + stage), 2);
    return {
      ...row,
      mc: `第${n}次检查`,
      morale: 3.8 + 0.15 * row.lv,
      zp: [1001, 1002],
      hs: [0, 1, 2].map((i) => shine[(n + i) % shine.length]!),
      wave: [30001, 30002, 30003, 30004, 30005, 30006],
      // The inspector has come to see how we work.
      xl: 153,
      lv1: row.lv,
      wz: [19, 22],
      tq: 1,
      duc: [[153, 3]],
    };
  }),
);
