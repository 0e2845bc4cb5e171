import { type Cell, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** The gold dungeon: one rich pawn and its escorts. */
export interface GoldStage extends StageRow {
  lv: number;
  /** The rich pawn and its place. */
  gw1: number;
  sgk: Cell;
  /** The escorts and their places, x and y in turn. */
  mb: number;
  qy: number[];
  /** Their attack and hit points in percent of the rich pawn's, 6 when absent. */
  jc?: number;
}

declare module "#content/tab" {
  interface Tables {
    stageResjb: Table<GoldStage>;
  }
}

export default table<GoldStage>(
  each(1, 12, (tier) => ({
    lv: 5 * tier,
    morale: 0.2 + 1.2 * tier,
    gw1: 224,
    sgk: [19, 34],
    mb: 205,
    qy: [14, 32, 16, 30, 22, 30, 24, 32],
  })),
);
