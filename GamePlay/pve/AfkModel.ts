import { IDLE_SECONDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Afk as IncomeRow } from "#content/tables/pve/afk";
import type { Chapter } from "#content/tables/stages/chapter";
import { log } from "#engine/log";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Afk } from "#proto/gen/messages";
import { purchaseCost } from "#shared/itemRules";
import { talentValue } from "#shared/talentValue";
import { dropsOf } from "./bosses/bossRules";
import { chapterOf, maxChapter } from "./chapters";
import { type Bonus, incomeRow, workedTime } from "./incomeRules";
import { TaskStateType } from "./taskState";

/** Settings: free quick claims a day, chapters beyond the current one that are shown. */
const [FREE, AHEAD] = [205, 14001] as const;
/** Talents: the income runs longer; more quick claims can be bought; more of everything. */
const [LONGER, MORE_QUICK, ALL] = [14, 3, 22];
/** Its row of reflashBuy. */
const QUICK_WORK = 1;

/** What the shop earns while the player is away, and the rewards of finished chapters. */
export class AfkModel extends BaseModel<undefined, Partial<Afk>> {
  /** The dialog is open: the main screen need not point at it. */
  enterFlag = false;

  setData(record: Afk): void {
    this._baseData = record;
    this.reflashData();
  }
  /** A count goes back to 0 only with a whole record. */
  updateData(changes: Partial<Afk>): void {
    Object.assign(this._baseData, Object.fromEntries(Object.entries(changes).filter(([, value]) => value)));
    this.reflashData();
  }

  /** Server time of the last take. */
  get preTime(): number {
    return this._baseData.takeTime ?? getModel("UserModel").getServerTime();
  }
  get freeTimes(): number {
    return this._baseData.quickFree ?? 0;
  }
  get fastTimes(): number {
    return this._baseData.quickBuy ?? 0;
  }

  /** The rates that hold at a stage; none below the first. */
  getAfkCfgByStageId(stageId: number): IncomeRow | undefined {
    return incomeRow(stageId);
  }
  /** The same where there must be some. */
  getAfkConfig(stageId: number): IncomeRow | undefined {
    const row = incomeRow(stageId);
    if (!row) log("afk没有找到对应的挂机配置", stageId);
    return row;
  }
  /** What VIP levels and beaten bosses add; the server counts alike. */
  getBonus(): Bonus {
    const bosses = getModel("MainBossModel");
    const extra = getModel("ActivityModel").getExtraDropActivityRewards() ?? [];
    const drops = [...dropsOf(bosses.getCurUnLockChapter()), ...extra];
    return { ...bosses.getAfkAddEffect(), all: talentValue(ALL), drops };
  }
  /** Seconds after which nothing more comes in. */
  getAfkMaxTime(): number {
    return Setting[IDLE_SECONDS] + talentValue(LONGER) + getModel("MonthModel").getWorkPerks().seconds;
  }
  /** Seconds that have been worked since the last take. */
  getWorkedTime(): number {
    return workedTime(this.preTime, getModel("UserModel").getServerTime(), this.getAfkMaxTime());
  }

  setEnterFlag(on = true): void {
    this.enterFlag = on;
    this.reflashData();
  }
  private get cardShifts(): number {
    return getModel("MonthModel").getWorkPerks().shifts;
  }
  /** A free quick claim waits. */
  getMainFreeRed(): boolean {
    return !this.enterFlag && Setting[FREE] + this.cardShifts > this.freeTimes;
  }

  /** Quick claims left today, of how many, and the price of the next one that is paid for. */
  getQuickWork(): { free: number; left: number; of: number; price: number } {
    const { time_free, time, cost } = tab.reflashBuy[QUICK_WORK]!;
    const free = time_free + this.cardShifts - this.freeTimes;
    const paid = time + talentValue(MORE_QUICK) - this.fastTimes;
    const of = time_free + this.cardShifts + time + talentValue(MORE_QUICK);
    return { free, left: free + paid, of, price: purchaseCost(cost, this.fastTimes, 1)[0] };
  }

  // ---- chapters ----
  get maxChapter(): number {
    return maxChapter();
  }
  get currChapter(): number {
    return chapterOf(getModel("BattleModel").getStageId());
  }
  /** The last one that can be looked at. */
  get canPreChapter(): number {
    return Math.min(this.currChapter + Setting[AHEAD], this.maxChapter);
  }
  getAfkPreRewards(): Chapter[] {
    return Array.from({ length: this.canPreChapter }, (_, i) => tab.chapter[i + 1]!);
  }
  getAfkStages(chapter: number): number[] {
    const { stage1, stage2 } = tab.chapter[chapter]!;
    return Array.from({ length: stage2 - stage1 + 1 }, (_, i) => stage1 + i);
  }
  /** Of its reward. */
  getChapterState(chapter: number): TaskStateType {
    const battle = getModel("BattleModel");
    if (chapter <= battle.takeChapter) return TaskStateType.Received;
    return battle.getStageId() > tab.chapter[chapter]!.stage2 ? TaskStateType.Available : TaskStateType.None;
  }
  /** Rewards of chapters are taken in order: the next one tells. */
  checkCanGetReward(): boolean {
    const next = getModel("BattleModel").takeChapter + 1;
    return next <= this.canPreChapter && this.getChapterState(next) === TaskStateType.Available;
  }
}
