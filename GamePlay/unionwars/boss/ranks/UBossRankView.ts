/*
 * Feeds the shared leaderboard with the rankings around one boss. The first page of players comes
 * with the input and goes into the model; further pages are asked of the server, by a request that
 * depends on the ranking's id. The same id decides whether prizes for places are drawn.
 */
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { RankEntry, RankPage } from "#proto/gen/messages";
import { playerName } from "#uikit/playerName";
import { PAGE } from "#uikit/readBoard";
import { Leaderboard } from "../../../social/ranks/Leaderboard";
import { Rank_Type } from "../../../social/ranks/rankTypes";
import type prefab from "./UBossRankView.prefab";

type Page = Partial<RankPage>;
interface BossRanks {
  rankId: number;
  /** The boss, and the first page of those who hit it. */
  stageId: number;
  rankData: Page;
}
const { bossHits, bossGuilds } = Rank_Type;
/** In no range. */
const NOWHERE = 9999;

/** Who hit a boss hardest; while it is the present one, also which guilds have beaten most. */
export class UBossRankView extends Leaderboard<typeof prefab, BossRanks> {
  protected override readonly listsFree = false;

  override oninit(): void {
    // Stored before the base class starts, so that whatever it reads from the model at its start
    // finds this page.
    this.model.setRankData(bossHits, this.inData.rankData);
    super.oninit();
  }
  private get isPresent(): boolean {
    return this.inData.stageId === getModel("UnionBossModel").getCurBossId();
  }
  protected override related(): number[] {
    return this.isPresent ? [bossHits, bossGuilds] : [bossHits];
  }
  protected override get ofGuilds(): boolean {
    return this.rankId === bossGuilds;
  }
  protected override nameOf({ name = "" }: Partial<RankEntry>): string {
    return playerName(name);
  }

  /**
   * Puts the first page into the model before it calls back; readFurther leaves the page to its
   * caller instead.
   */
  protected override read(id: number, then: () => void): void {
    this.ask(id, 1, PAGE, (page) => {
      this.model.setRankData(id, page);
      then();
    });
  }
  protected override readFurther(begin: number, count: number, told: (page: Page) => void): void {
    this.ask(this.rankId, begin, count, told);
  }
  /**
   * The guilds' ranking needs no boss, that of the hits is asked for the boss of the input. A
   * reply without a ranking is told as an empty page, so the caller hears of it all the same.
   */
  private ask(id: number, begin: number, count: number, told: (page: Page) => void): void {
    if (id === bossGuilds) ask("GuildBossServer", "GetRank", { begin, count }, ({ rank = {} }) => told(rank));
    else
      ask("GuildBossServer", "GetStageRank", { begin, count, type: this.inData.stageId }, ({ rank = {} }) =>
        told(rank),
      );
  }

  protected override drawGoal(): void {
    const { jlmc, jlsl } = tab.ghboss[this.inData.stageId]!;
    // Ranges and rewards are parallel lists: the range at 0 goes with the reward at 0, and the
    // shared index becomes the key.
    const rows = jlmc.map((range, i) => [i, { range, reward: jlsl[i]! }]);
    if (this.ofGuilds) this.showGoal(false);
    else this.drawPlacePrize(Object.fromEntries(rows), "GHBOSS_PAYS");
  }
  protected override openGoals(): void {
    // The place is the one among the players' hits, even while the guilds are shown.
    const { rank: myRank = NOWHERE } = this.model.getMyRankInfo(bossHits) ?? {};
    ShowDialog("globalPrefab", "Wd4_8", { wdType: 1, myRank, stageId: this.inData.stageId });
  }
}
