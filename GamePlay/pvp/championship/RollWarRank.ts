/*
 * Fills the shared leaderboard with the ranks of the championship. The base class drives the
 * overridden methods: read() loads the board, and readFurther() fetches a later stretch of places,
 * which goes through introduce() before it is told.
 */
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { introduce } from "#uikit/readBoard";
import { Leaderboard } from "../../social/ranks/Leaderboard";
import { streetName } from "../streets/streetName";
import type prefab from "./RollWarRank.prefab";
import { readRaceBoard } from "./ways";

/** Who stands where in the race, and then in the knock-out. */
export class RollWarRank extends Leaderboard<typeof prefab> {
  protected override readonly listsFree = false;

  protected override read(_id: number, then: () => void): void {
    readRaceBoard(then);
  }
  protected override readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    ask("WarRollServer", "GetScoreRank", { type: this.rankId, begin, count }, ({ rank }) => introduce(rank, told));
  }
  protected override noteOf({ serverName, warRoll }: Partial<RankEntry>): string {
    const wins = warRoll?.winNum ? LangWithParam("ROLL_WAR_RANK_1", [warRoll.winNum]) : "";
    // A missing street or a win count of 0 drops out before the join, so the separator stands just
    // between two real parts.
    return [serverName && streetName(serverName), wins].filter(Boolean).join(" · ");
  }

  protected override drawGoal(): void {
    this.drawPlacePrize(tab.rollWarRankReward, "ROLL_WAR_SUNDAY");
  }
  protected override openGoals(): void {
    ShowDialog("rollWar", "RollWarRewardDialog", { rankId: this.rankId });
  }
}
