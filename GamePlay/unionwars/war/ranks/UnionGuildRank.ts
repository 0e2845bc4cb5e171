import { ShowDialog } from "#main/BaseView";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { shortNumber } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { Leaderboard } from "../../../social/ranks/Leaderboard";
import { Rank_Type } from "../../../social/ranks/rankTypes";
import { readWarBoard, readWarPage } from "./readWarBoard";
import { seasonRewards } from "./seasonRewards";
import type prefab from "./UnionGuildRank.prefab";

type Entry = Partial<RankEntry>;

/** The season of the guilds' wars: the best guilds, and the best players. */
export class UnionGuildRank extends Leaderboard<typeof prefab> {
  protected override readonly listsFree = false;

  protected override get ofGuilds(): boolean {
    return this.rankId === Rank_Type.unionScore;
  }
  protected override read(id: number, then: () => void): void {
    readWarBoard(id, then);
  }
  /** Of the players there is one page. */
  protected override readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    if (this.ofGuilds) readWarPage(this.rankId, begin, count, told);
  }
  protected override scoreOf({ common }: Entry): string {
    return shortNumber(common?.score ?? 0);
  }
  protected override nameOf({ name = "" }: Entry): string {
    return playerName(name);
  }

  protected override drawGoal(): void {
    if (this.ofGuilds) this.drawPlacePrize(seasonRewards(), "WAR_SEASON_PAYS");
    else this.showGoal(false);
  }
  protected override openGoals(): void {
    ShowDialog("union", "UnionRankRewardDialog", { rankId: this.rankId });
  }
}
