import { GOLD } from "#content/items";
import { type Cell, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { TIERS, type TierRow, tier } from "#content/tiers";

/** The gold dungeon: one rich pawn and its escorts. */
export interface GoldStage extends TierRow {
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

/** Who wears a single enemy down. */
const shine = [103, 114, 110, 121, 116, 101];

export default table<GoldStage>(
  each(1, TIERS, (n) => {
    // Many tiers are won in a row: more gold for each would carry everybody through the main line.
    const row = tier(n, GOLD, (stage) => 150 * stage, 1);
    return {
      ...row,
      mc: `金库第${n}层`,
      morale: 2.4 + 0.21 * row.lv,
      zp: [1001, 1002],
      hs: [0, 1, 2].map((i) => shine[(n + i) % shine.length]!),
      gw1: 224,
      sgk: [19, 34],
      mb: 205,
      qy: [14, 32, 16, 30, 22, 30, 24, 32],
      duc: [[224, 3]],
    };
  }),
);
