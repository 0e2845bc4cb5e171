import { tab } from "#content/tab";
import type { Season } from "#content/tables/exploration/rogueSeason";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { Rogue } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { mergeChanges } from "../../startup/player/mergeChanges";
import { chapterDays, isLarge, stagesOf, storyEnds } from "../runRules";

const isEmpty = (value: unknown): boolean =>
  typeof value === "object" && value !== null && !Object.keys(value as object).length;

/** The prize for coming to the end of a story. */
export enum ExplorationRState {
  None,
  Available,
  Received,
}
/** Countdowns: with days when there are any, down to seconds; the same without seconds. */
const [EXACT, ROUGH] = [5, 7];
/** So near the end of a chapter nobody sets off any more. */
const LAST_MINUTES = 600;

/** The adventure as the server tells of it: the season, its chapter, and how far the player has come. */
export class RunRecord extends BaseModel<void, Partial<Rogue>> {
  setData(record: Rogue): void {
    this._baseData = record;
    this.reflashData();
  }
  /** Blessings, treasures and the state of heroes come one by one; of everything else what came counts, unless it is empty. */
  updateData({ battleInfo, ownEntries, ownTreasures, talent, ...changes }: Rogue): void {
    const own = this._baseData;
    for (const [key, now] of Object.entries(changes)) if (!isEmpty(now)) Object.assign(own, { [key]: now });
    mergeChanges(own, { ownEntries, ownTreasures });
    if (battleInfo) own.battleInfo = mergeChanges(own.battleInfo, battleInfo);
    if (talent) own.talent = mergeChanges(own.talent, talent);
    this.reflashData();
  }
  getData(): Partial<Rogue> {
    return this._baseData;
  }
  getSeasonId(): number {
    return this._baseData.seasonId ?? 0;
  }
  /** Another one since: the run that was seen is over. */
  get runId(): string {
    const { seasonId, chapterId } = this._baseData;
    return `${seasonId} ${chapterId}`;
  }
  getStages(): Rogue["stages"] {
    return this._baseData.stages ?? {};
  }
  getTrade(): number[] {
    return this._baseData.trade?.randEntries ?? [];
  }

  // ---- the clock ----
  private get season(): Season | undefined {
    return tab.rogueSeason[this.getSeasonId() || 1];
  }
  /** Seconds until a day of the server begins, the first being 1. */
  protected until(day: number): number {
    const user = getModel("UserModel");
    return DateTool.getOclockime(user.serverOpenTime()) + (day - 1) * DateTool.DAY_SECS - user.getServerTime();
  }
  /** -1 once the season has begun. */
  getOpenTime(): string | number | undefined {
    const left = this.season && this.until(this.season.open);
    return left === undefined ? undefined : left > 0 ? DateTool.getTiming(left, EXACT) : -1;
  }
  getSeasonRemaining(): string | number | undefined {
    const left = this.season && this.until(this.season.close + 1);
    return left === undefined ? undefined : left > 0 ? DateTool.getTiming(left, ROUGH) : 0;
  }
  private get chapterLeft(): number | undefined {
    return this.season && this.until(this.season.open + chapterDays(this._baseData.chapterId ?? 0));
  }
  getRawardTime(): string | number | undefined {
    const left = this.chapterLeft;
    return left === undefined ? undefined : left > 0 ? DateTool.getTiming(left, EXACT) : 0;
  }
  /** 0: it is too late to set off in this chapter. */
  getRawardLastTime(): 0 | 1 | undefined {
    const left = this.chapterLeft;
    return left === undefined ? undefined : left > LAST_MINUTES ? 1 : 0;
  }

  // ---- how far ----
  get chapter() {
    return tab.rogueChapter[this._baseData.chapterId ?? 0];
  }
  getProgressRewardNums(): number[] {
    return storyEnds(this._baseData.chapterId ?? 0);
  }
  /** `k`: 1 to 3. */
  getProgressRewardState(k: number): ExplorationRState {
    const { maxProgress = 0, takenProgress = {} } = this._baseData;
    if (maxProgress < (this.getProgressRewardNums()[k - 1] ?? Infinity)) return ExplorationRState.None;
    return takenProgress[this.chapter!.story[k - 1]!] ? ExplorationRState.Received : ExplorationRState.Available;
  }
  getProgressRewardRed(): boolean {
    return [1, 2, 3].some((k) => this.getProgressRewardState(k) === ExplorationRState.Available);
  }
  isClearance(): boolean {
    return (this._baseData.progress ?? 0) >= (this.getProgressRewardNums().at(-1) ?? Infinity);
  }
  getOverF(): boolean {
    return !!this.getSeasonId() && (this._baseData.maxProgress ?? 0) >= (this.chapter?.num ?? Infinity);
  }
  isBossStage(): boolean {
    return Object.values(this.getStages()).some(({ rType }) => isLarge(rType));
  }
  /** The story that the player is in, and how many of its stages are left. */
  get story(): { name: string; left: number } {
    const { storyId = 0, progress = 0 } = this._baseData;
    const upTo = (this.chapter?.story ?? []).filter((id) => id <= storyId);
    const all = upTo.reduce((sum, id) => sum + stagesOf(id), 0);
    return { name: tab.rogueStory[storyId]?.name ?? "", left: Math.max(all - progress, 0) };
  }
}
