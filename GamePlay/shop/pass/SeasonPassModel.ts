/*
 * Holds the client's copy of the player's running season and works out on demand what the screens
 * and red dots need. setData is the one place that writes it, either replacing the season or
 * merging changes into it, and then announces the new state. Levels, due gifts and prices aren't
 * stored: they are computed from totalScore through passRules, the tables and other models. Before
 * a record is accepted, score and progress read as zero and the red dots stay off.
 */
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import type { SeasonTaskDate } from "#content/tables/offers/seasonFundDate";
import type { SeasonLevel } from "#content/tables/offers/seasonFundReward";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActSeasonFund, Job } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { summed } from "#shared/itemRules";
import { levelOf, levelWithin, passOf, rowsDue, scoreFor, seasonLevels, targetOf } from "./passRules";

type Season = ActSeasonFund & { jobs: Map<number, Job> };
type Gift = { id: number; count: number };
const lists = ["dailyTaskIds", "normalTaskIds", "specialTaskIds"] as const;

/** The season of this player: score, gifts taken and tasks. */
export class SeasonPassModel extends BaseModel {
  private season: Season | undefined;

  /** `isUpdate`: only what has changed. */
  setData([record]: readonly ActSeasonFund[], isUpdate = false): void {
    const openId = record?.openId;
    // A record whose run the ActivityModel doesn't know is dropped, so activities must be there
    // first.
    if (!record || !getModel("ActivityModel").getOpenByOpenId(openId!)) return;
    const before = isUpdate ? this.season : undefined;
    // Changes need a base: they are ignored when no season is held or when they belong to another
    // one.
    if (isUpdate && before?.openId !== openId) return;
    // The map is copied so that the former season object keeps its own jobs.
    const season: Season = { ...before, ...record, jobs: new Map(before?.jobs) };
    // An empty list in an update means "not changed"; without this line it would wipe the known
    // task ids.
    for (const list of lists) if (!record[list]?.length && before) season[list] = before[list];
    for (const job of record.task?.jobs ?? []) season.jobs.set(job.id!, job);
    this.season = season;
    this.reflashData();
  }
  getSeasonData(): Season | undefined {
    return this.season;
  }
  getSeasonConfigData(): SeasonLevel[] {
    return seasonLevels();
  }
  private get run() {
    return this.season && getModel("ActivityModel").getOpenByOpenId(this.season.openId!);
  }

  // ---- levels ----
  getCurLevel(): number {
    return levelOf(this.season?.totalScore ?? 0);
  }
  /**
   * Uses the level as an index, so the rows must be in order and begin with level 0.
   */
  getSeasonRewardData(): SeasonLevel {
    return seasonLevels()[this.getCurLevel()]!;
  }
  checkMaxLevel(): boolean {
    return this.getCurLevel() >= seasonLevels().length - 1;
  }
  getRedPoint(): boolean {
    return !!this.season && rowsDue(this.season).length > 0;
  }
  getMainRed(): boolean {
    const { run } = this;
    return !!run && (run.stageVis ?? 0) <= getModel("BattleModel").getStageId() && this.getRedPoint();
  }

  // ---- levels for diamonds ----
  private get scorePrice(): number {
    return passOf(this.run!.actId!).scorePrice;
  }
  /** The highest that the player can pay. */
  getBuyLevel(): number {
    // The quotient may be a fraction; levelWithin only compares it with score differences.
    const points = getModel("ItemModel").getCountByItemId(DIAMONDS) / this.scorePrice;
    return levelWithin(this.getCurLevel(), points);
  }
  /**
   * Levels past the last one cost nothing more, as scoreFor stops at the last row.
   */
  getCostForItemBuy(count: number): number {
    return scoreFor(this.getCurLevel(), count) * this.scorePrice;
  }
  /** What so many further levels bring everybody (1), or with the pass (2). */
  getBuyGiftData(count: number, kind = 1): Gift[] {
    const level = this.getCurLevel();
    // Starts with the level after the current one; near the top the slice is simply shorter.
    const levels = seasonLevels().slice(level + 1, level + 1 + count);
    const gifts = levels.flatMap(({ freeGift, payGift }) => (kind === 1 ? freeGift : payGift));
    return summed(gifts)
      .map(([id, count]) => ({ id, count }))
      .sort((a, b) => a.id - b.id);
  }

  // ---- tasks ----
  getTaskDataById(id: number): { id: number; pro: number; hasTake: boolean } {
    // Only the first progress entry counts, and a task without a job reads as not begun.
    const job = this.season?.jobs.get(id);
    return { id, pro: job?.progs[0]?.prog ?? 0, hasTake: job?.hasTake ?? false };
  }
  /** Only whoever has the pass can claim it. */
  getIsZhiZunTask(id: number): boolean {
    return this.season?.specialTaskIds?.includes(id) ?? false;
  }
  canClaimTask(id: number): boolean {
    const { pro, hasTake } = this.getTaskDataById(id);
    const mayTake = this.season?.recharge || !this.getIsZhiZunTask(id);
    return !hasTake && mayTake && pro >= targetOf(tab.seasonFundTask[id]!);
  }
  /** A task waits to be claimed. */
  getTaskRed(): boolean {
    const { season } = this;
    return !!season && lists.some((list) => season[list]?.some((id) => this.canClaimTask(id)));
  }
  /** When the next tasks come, in seconds, and how many: 0 when none come before the season ends. */
  getLockTaskData(): { time: number; fData: Partial<SeasonTaskDate> } {
    const now = getModel("UserModel").getServerTime();
    for (const row of Object.values(tab.seasonFundDate)) {
      const time = DateTool.getTimeByStrForServer(row!.date) / 1000;
      // The first date still ahead decides, so rows must be in order of time. If it lies after the
      // run's end, or there is no run, nothing more comes.
      if (time > now) return time <= (this.run?.endT ?? 0) ? { time, fData: row! } : { time: 0, fData: {} };
    }
    return { time: 0, fData: {} };
  }
}
