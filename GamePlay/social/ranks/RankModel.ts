/*
 * Keeps what the server told of the leaderboards and works out from it and the content tables what
 * the views show. Pages, firsts, treats and the player's own places are stored apart, and each is
 * replaced as a whole or per board when an answer comes in. The getters only read, so a view has
 * to fetch first and draw in the callback. Which boards are listed, and which of those may be
 * entered, are two separate checks.
 */
import { tab } from "#content/tab";
import type { Leaderboard } from "#content/tables/ranks/rankList";
import type { RankGoal } from "#content/tables/ranks/rankTask";
import { BaseModel } from "#main/BaseModel";
import { ShowDialog } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import type { FirstPlayer, RankEntry, RankPage, SC_EnterRank, SC_RankFirstReward } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import type { Rank_Tab } from "./rankTypes";
import { scoreText } from "./scoreText";

/** The best three stand apart; below them there are at least so many rows. */
const [BEST, ROWS] = [3, 10];
/**
 * Equal numbers from different columns: STAGE is compared with the first value of openTime,
 * FEATURE with the first of open.
 */
const STAGE = 1;
const FEATURE = 1;
type Entry = Partial<RankEntry>;
type Treat = Partial<FirstPlayer>;

/** Leaderboards as the server last told them. */
export class RankModel extends BaseModel<undefined> {
  private readonly pages: { [type: number]: Partial<RankPage> } = {};
  private firsts: Partial<SC_EnterRank["firsts"]> = {};
  private readonly treats: { [type: number]: readonly Treat[] } = {};
  private own: { [type: number]: number } = {};

  // ---- one board
  setRankData(type: number, page: Partial<RankPage>): void {
    this.pages[type] = page;
  }
  /** From the fourth place on; a number stands for a place that nobody holds. */
  getRankItemList(type: number): (Entry | number)[] {
    // A copy, so that the numbers added below do not end up in the stored page.
    const rows: (Entry | number)[] = [...(this.pages[type]?.ranks ?? [])];
    // With two entries, on places 4 and 5, the first number is 2 + 3 + 1 = 6 and the last 13,
    // which makes ten rows.
    while (rows.length < ROWS) rows.push(rows.length + BEST + 1);
    return rows;
  }
  getRankTop3Info(type: number): readonly Entry[] {
    return this.pages[type]?.top ?? [];
  }
  getMyRankInfo(type: number): Entry | undefined {
    return this.pages[type]?.me;
  }
  getScoreDes(entry: Entry, type: number): string {
    return scoreText(entry, type);
  }

  // ---- all boards
  setRankEnterData({ firsts }: Partial<SC_EnterRank>): void {
    this.firsts = firsts ?? {};
  }
  getRankNumOneInfo(type: number): Entry | undefined {
    return this.firsts[type]?.first;
  }
  /** `all`: those, too, that open from their own features. */
  getRankList(page: Rank_Tab, all = false): (Leaderboard & { id: number })[] {
    // A row with fs set belongs below another board and is left out even with `all`; it is reached
    // through getZibangList.
    return Object.entries(tab.rankList)
      .map(([id, row]) => ({ id: Number(id), ...row! }))
      .filter((row) => row.page === page && !row.fs && (all || row.door === 1) && this.checkRankCanShow(row.id));
  }
  checkRankCanShow(id: number): boolean {
    // No second value, or 0, means shown from the start. [1, 30] waits for stage 30; with another
    // first value, 30 would be the day since the server opened.
    const [kind, from] = tab.rankList[id]?.openTime ?? [];
    if (!from) return true;
    return (kind === STAGE ? getModel("BattleModel").getStageId() : getModel("UserModel").serverOpenDay) >= from;
  }
  /** And why not. */
  checkRankIsOpen(id: number): readonly [open: boolean, why?: string] {
    // A board can be listed and still be closed, so callers ask this before they open one and show
    // the reason to the player.
    const [kind, by] = tab.rankList[id]?.open ?? [];
    if (!by) return [true];
    if (kind !== FEATURE) return getModel("UserModel").serverOpenDay >= by ? [true] : [false, I18N("开服天数不足")];
    const why = SystemUtils.whyClosed(by);
    return why === undefined ? [true] : [false, why];
  }
  /** Boards that belong together, or else this one with those below it. */
  getZibangList(zb: readonly number[] | undefined, fs: number | undefined): number[] {
    const below = Object.keys(tab.rankList)
      .map(Number)
      .filter((id) => tab.rankList[id]!.fs === fs);
    // `zb` wins over `fs`. With an fs of 5 and rows 6 and 7 carrying the same fs, the result is 5,
    // 6, 7; without either it is empty, whatever `below` holds.
    return (zb ?? (fs ? [fs, ...below] : [])).filter((id) => this.checkRankCanShow(id));
  }

  // ---- goals: whoever is first treats everybody
  setRankTaskData(type: number, reply: Partial<SC_RankFirstReward>): void {
    this.treats[type] = reply.firstPlayer ?? [];
  }
  getFirstRewardInfo(type: number, done: () => void): void {
    ask("RankServer", "GetFirstReward", { type }, (reply) => {
      // Stored before `done` runs, so the callback can read the new state from the getters.
      this.setRankTaskData(type, reply);
      done();
    });
  }
  openTaskView(rankId: number): void {
    this.getFirstRewardInfo(
      rankId,
      lastDoor(() => ShowDialog("container", "RewardTaskDialog", { rankId })),
    );
  }
  getRewardInfo(type: number, goal: number): Treat | undefined {
    return this.treats[type]?.find(({ id }) => id === goal);
  }
  getCanRewardIds(type: number): number[] {
    return (this.treats[type] ?? []).filter(({ hasTaken }) => !hasTaken).map(({ id }) => id!);
  }
  getRankTaskRed(type: number): number {
    return this.getCanRewardIds(type).length;
  }
  /** Those that somebody has reached and the next one; what is taken comes last. */
  getRewardData(type: number): { cfg: RankGoal; info: Treat | undefined }[] {
    const goals = Object.values(tab.rankTask)
      .filter((row) => row!.list === type)
      .map((row) => ({ cfg: row!, info: this.getRewardInfo(type, row!.id) }));
    const next = goals.find(({ info }) => !info);
    // Of goals A taken, B reached, C and D open, C is the next one and D is left out; the result
    // is B, C, A.
    const seen = goals.filter((goal) => goal.info || goal === next);
    return [...seen.filter(({ info }) => !info?.hasTaken), ...seen.filter(({ info }) => info?.hasTaken)];
  }

  // ---- the player's own places; 0 without one, nothing when it was never asked for
  getSelfRankByType(type: number): number | undefined {
    return this.own[type];
  }
  setSelfRankByType(type: number, rank: number): void {
    this.own[type] = rank;
  }
  getSelfRank(): { [type: number]: number } {
    return this.own;
  }
  /**
   * The object is kept, not copied: later calls of setSelfRankByType write into it, and
   * getSelfRank hands out the same one.
   */
  setSelfRank(ranks: { [type: number]: number }): void {
    this.own = ranks;
  }
}
