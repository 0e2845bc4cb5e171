import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import { playerName } from "#uikit/playerName";
import { Leaderboard } from "../../../social/ranks/Leaderboard";
import { isWithin, rewardsOf } from "../../rankRewards";
import { streetName } from "../../streets/streetName";
import { leagueLook } from "../leagueLook";
import { CITY, readDuelBoard, STREET } from "../showDuelBoard";
import type prefab from "./RollArenaRank.prefab";

type Entry = Partial<RankEntry>;

/** The best duelists, of the whole city or of the player's own street. */
export class RollArenaRank extends Leaderboard<typeof prefab> {
  protected override read(id: number, then: () => void): void {
    readDuelBoard(id, then);
  }
  /** Of both boards. */
  protected override readFurther(begin: number, count: number, told: (page: Partial<RankPage>) => void): void {
    ask("DuelServer", "GetCrossRank", { type: this.rankId, begin, count }, ({ rank = {} }) => told(rank));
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

  /** What the player's place is worth, or else the first one. */
  protected override drawGoal(): void {
    const { aim, about, treats, prizes } = this.nodes;
    const rows = rewardsOf(this.rankId === STREET ? tab.rollArenaBRankReward : tab.rollArenaKRankReward);
    const rank = this.model.getMyRankInfo(this.rankId)?.rank ?? 0;
    const row = rows.find((reward) => isWithin(reward, rank)) ?? rows[0];
    this.showGoal(!!row);
    if (!row) return;
    const [first, last] = row.range;
    aim.text = LangWithParam("ROLL_ARENA_PRIZE", [first === last ? first : `${first}-${last}`]);
    about.text = Lang(this.rankId === STREET ? "ROLL_ARENA_RAWARD_11" : "ROLL_ARENA_RAWARD_13");
    treats.show(false);
    prizes.show(row.reward, ({ prize }, [itemId, count]) => IconUtils.updateItem(prize, { itemId, count, click: 4 }));
  }
  protected override openGoals(): void {
    ask("DuelServer", "GetSelfRank", {}, ({ myRank = 0 }) =>
      ShowDialog("rollArena", "RollArenaRewardDialog", { index: this.rankId === STREET ? 3 : 4, myRank }),
    );
  }
}
