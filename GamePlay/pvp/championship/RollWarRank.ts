import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { Leaderboard } from "../../social/ranks/Leaderboard";
import { isWithin, rewardsOf } from "../rankRewards";
import { streetName } from "../streets/streetName";
import type prefab from "./RollWarRank.prefab";
import { readRaceBoard } from "./ways";

/** Who stands where in the race, and then in the knock-out. */
export class RollWarRank extends Leaderboard<typeof prefab> {
  protected override read(_id: number, then: () => void): void {
    readRaceBoard(then);
  }
  protected override readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    ask("WarRollServer", "GetScoreRank", { type: this.rankId, begin, count }, ({ rank = {} }) => told(rank));
  }
  protected override noteOf({ serverName }: Partial<RankEntry>): string {
    return serverName ? streetName(serverName) : "";
  }

  /** What the player's place is worth, or else the first one. */
  protected override drawGoal(): void {
    const { aim, about, treats, prizes } = this.nodes;
    const rank = this.model.getMyRankInfo(this.rankId)?.rank ?? 0;
    const rows = rewardsOf(tab.rollWarRankReward);
    const { range, reward } = rows.find((row) => isWithin(row, rank)) ?? rows[0]!;
    const [first, last] = range;
    this.showGoal(true);
    aim.text = LangWithParam("ROLL_ARENA_PRIZE", [first === last ? first : `${first}-${last}`]);
    about.text = Lang("ROLL_WAR_SUNDAY");
    treats.show(false);
    prizes.show(reward, ({ prize }, [itemId, count]) => IconUtils.updateItem(prize, { itemId, count, click: 4 }));
  }
  protected override openGoals(): void {
    ShowDialog("rollWar", "RollWarRewardDialog", { rankId: this.rankId });
  }
}
