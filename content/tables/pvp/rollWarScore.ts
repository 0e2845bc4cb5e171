import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A round of the championship, counted through race and knock-out. */
export interface ChampionshipRound {
  /** The brackets that it belongs to: 1 groups, 2 the last eight, 3 the finals; 0 in the race. */
  sd: 0 | 1 | 2 | 3;
  /** What is played, and which round of it. */
  des1: string;
  des2: string;
}

declare module "#content/tab" {
  interface Tables {
    rollWarScore: Table<ChampionshipRound>;
  }
}

const round = (sd: ChampionshipRound["sd"], des1: string, des2: string): ChampionshipRound => ({
  sd,
  des1: `ROLL_WAR_STAGE_${des1}`,
  des2: `ROLL_WAR_ROUND_${des2}`,
});

export default table<ChampionshipRound>({
  1: round(0, "RACE", "1"),
  2: round(0, "RACE", "2"),
  3: round(0, "RACE", "3"),
  4: round(0, "RACE", "4"),
  5: round(0, "RACE", "5"),
  6: round(0, "RACE", "6"),
  7: round(1, "GROUPS", "64"),
  8: round(1, "GROUPS", "32"),
  9: round(1, "GROUPS", "16"),
  10: round(2, "BEST", "8"),
  11: round(2, "BEST", "4_"),
  12: round(3, "FINALS", "THIRD"),
  13: round(3, "FINALS", "LAST"),
});
