import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { ask, enter } from "#net/ask";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import { introduce } from "#uikit/readBoard";
import { Leaderboard } from "../../../social/ranks/Leaderboard";
import { streetName } from "../../streets/streetName";
import { leagueLook } from "../leagueLook";
import { CITY, readDuelBoard, STREET } from "../showDuelBoard";
import type prefab from "./RollArenaRank.prefab";

type Entry = Partial<RankEntry>;

/** The best duelists, of the whole city or of the player's own street. */
export class RollArenaRank extends Leaderboard<typeof prefab> {
  protected override readonly listsFree = false;

  protected override read(id: number, then: () => void): void {
    readDuelBoard(id, then);
  }
  /** Of both boards. */
  protected override readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    ask("DuelServer", "GetCrossRank", { type: this.rankId, begin, count }, ({ rank }) => introduce(rank, told));
  }

  protected override signOf({ common }: Entry): string {
    return leagueLook(common?.score ?? 0).cap;
  }
  protected override scoreOf({ common }: Entry): string {
    return String(common?.score ?? 0);
  }
  protected override noteOf({ serverName }: Entry): string {
    return this.rankId === CITY && serverName ? streetName(serverName) : "";
  }
  protected override nameOf({ name = "" }: Entry): string {
    return playerName(name);
  }

  protected override drawGoal(): void {
    if (this.rankId === STREET) this.drawPlacePrize(tab.rollArenaBRankReward, "ROLL_ARENA_RAWARD_11");
    else this.drawPlacePrize(tab.rollArenaKRankReward, "ROLL_ARENA_RAWARD_13");
  }
  protected override openGoals(): void {
    enter("DuelServer", "GetSelfRank", {}, ({ myRank = 0 }) =>
      ShowDialog("rollArena", "RollArenaRewardDialog", { index: this.rankId === STREET ? 3 : 4, myRank }),
    );
  }
}
