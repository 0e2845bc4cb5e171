import { attr } from "#content/attr";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { StageRow } from "#content/tables/stages/stage";

/** Trial battles in which a player tries a hero. */
export interface TrialStage extends StageRow {
  /** The main guns aim by themselves: the player's, the other side's. */
  zp: Flag;
  dfzp?: Flag;
  /** Added to one kind of pawn. */
  gwtssx?: [pawn: number, attribute: number, value: number][];
  /** Waves, each a row of stageInfo. */
  wave: number[];
  /** Level of the pawns. */
  gwdj: number;
  /** Length in ms. */
  sj: number;
}

declare module "#content/tab" {
  interface Tables {
    jssy: Table<TrialStage>;
  }
}

export default table<TrialStage>({
  // Against waves.
  1: { zp: 1, wave: [50001, 50002, 50003, 50004], gwdj: 40, sj: 60000, gwtssx: [[222, attr.hpPro, -500]] },
  // Against a team.
  2: { zp: 1, dfzp: 1, wave: [], gwdj: 1, sj: 60000 },
});
