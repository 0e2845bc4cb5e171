import type { Floor } from "#content/floors";
import { Setting, tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { ViewManager } from "#main/ViewManager";
import type { CampTower, CampTowerItem } from "#proto/gen/messages";
import { type SystemCheck, SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { Price } from "../../shared/itemRules";
import {
  CAMP_TOWERS,
  dailyReward,
  daysUntil,
  dueGoals,
  firstOf,
  floorRow,
  floorsPassed,
  isLast,
  type Milestone,
  milestones,
  nextFloor,
  triesLeft,
} from "./towerRules";

/** Kept on this device: the last battle was lost, so no dot calls for another one today. */
const LOST = "TOWERCAMP_STATUS_FAILE";
/** Setting: so many floors are listed. */
const AHEAD = 31101;

/** How far the player has climbed the towers of the camps, of which one is open each day. */
export class TowerCampModel extends BaseModel<undefined, Partial<CampTower>> {
  /** The tower that was open when the player last looked. */
  private localTowerId: number | null = null;
  /** "Don't ask again", until the game ends. */
  fmTipFlag = false;

  protected override initBaseData(): void {
    this.setLocalRcord();
    const open = this.getCurOpenCampTowerId();
    if (!open) return;
    if (this.localTowerId === null) this.localTowerId = open;
    else if (this.localTowerId !== open) this.reflashData();
  }
  upateMainRed(): void {
    this.reflashData();
  }
  setLocalRcord(lost = false): void {
    setLoaclDataWithUId(LOST, lost);
  }
  setFmTipFlag(): void {
    this.fmTipFlag = !this.fmTipFlag;
  }

  // ---- which one is open
  getCurOpenCampTowerId(): number | null {
    return this._baseData.curTowerId || null;
  }
  checkCampTowerOpenById(towerId: number): boolean {
    return this.getCurOpenCampTowerId() === towerId;
  }
  checkCampTowerOpen(): SystemCheck {
    return SystemUtils.checkSystemOpen("tower1");
  }
  /** Days until it opens; while none is open, a whole round. */
  getCampTowerOpenDayById(towerId: number): number {
    return daysUntil(towerId, this.getCurOpenCampTowerId() ?? towerId);
  }
  /** False once after another tower has opened. */
  checkCampTowerId(): boolean {
    const open = this.getCurOpenCampTowerId();
    if (this.localTowerId === open) return true;
    this.localTowerId = open;
    return false;
  }
  /** Where the player is may have closed at midnight: then back to where all towers are. */
  backToTowerTypeView(towerId?: number): boolean {
    if (this.checkCampTowerId() || towerId === this.getCurOpenCampTowerId()) return false;
    ViewManager.Instance().returnToViewByName("TowerTypeView");
    return true;
  }

  // ---- how far the player has come
  getCampTowerDataById(towerId: number): Partial<CampTowerItem> {
    return this._baseData.info?.[towerId] ?? {};
  }
  getCampTowerRankById(towerId: number): number | null {
    return this.getCampTowerDataById(towerId).rank || null;
  }
  getCampTowerPassStageById(towerId: number): number | undefined {
    return this.getCampTowerDataById(towerId).passStageId || undefined;
  }
  getCampTowerStageRewardById(towerId: number): number {
    return this.getCampTowerDataById(towerId).takenId ?? 0;
  }
  /** Battles fought today, and how many are left. */
  getCampTowerChallengeNum(): number {
    return this._baseData.battleTimes ?? 0;
  }
  getTowerCampChallengeTime(): number {
    return triesLeft(this.getCampTowerChallengeNum());
  }
  getSingleCampTowerNum(towerId = this.getCurOpenCampTowerId()): number {
    return towerId ? floorsPassed(towerId, this.getCampTowerPassStageById(towerId)) : 0;
  }
  getCampTowerPassCengNum(): { [towerId: number]: number } {
    return Object.fromEntries(CAMP_TOWERS.map((id) => [id, this.getSingleCampTowerNum(id)]));
  }
  getCampTowerTotalNum(): number {
    return CAMP_TOWERS.reduce((sum, id) => sum + this.getSingleCampTowerNum(id), 0);
  }
  getCampTowerMinCengNum(): number {
    return Math.min(...CAMP_TOWERS.map((id) => this.getSingleCampTowerNum(id)));
  }

  // ---- the floors of the open one
  /** The number of the floor after this one. */
  getTowerCampLouAndCeng(id?: number, towerId = this.getCurOpenCampTowerId()): { ceng: number } {
    const passed = id ?? (towerId ? this.getCampTowerPassStageById(towerId) : undefined);
    return { ceng: passed && towerId ? passed - firstOf(towerId) + 2 : 1 };
  }
  getTowerCampTenStage(id: number): boolean {
    const towerId = this.getCurOpenCampTowerId();
    return !!towerId && isLast(towerId, id);
  }
  /** The next ones, as far as the tower goes; one more after the first victory. */
  getCampTowerIdData(): number[] {
    return this.getCampTowerData().map(({ id }) => id);
  }
  getCampTowerData(): Floor[] {
    const towerId = this.getCurOpenCampTowerId();
    if (!towerId) return [];
    const passed = this.getCampTowerPassStageById(towerId);
    const from = nextFloor(towerId, passed)?.id ?? 0;
    const ids = Array.from({ length: Setting[AHEAD] + (passed ? 1 : 0) }, (_, i) => from + i);
    return ids.flatMap((id) => floorRow(towerId, id) ?? []);
  }

  // ---- what that pays
  getDailyRewardStatus(): boolean {
    return !!this._baseData.takenDayReward;
  }
  /** All floors passed until yesterday. */
  getBeforeDayCampTowerNum(): number {
    return this._baseData.totalLayer ?? 0;
  }
  /** Today's; once it was taken, what tomorrow will bring. */
  getCampTowerTotalReward(): readonly Price[] {
    return dailyReward(this.getDailyRewardStatus() ? this.getCampTowerTotalNum() : this.getBeforeDayCampTowerNum());
  }
  getCampTowerJdReward(): number | null {
    return this._baseData.takenMinStageId ?? null;
  }
  getCampTowerStageData(towerId = this.getCurOpenCampTowerId()): Milestone[] {
    return towerId ? milestones(towerId) : [];
  }
  /** The next milestone, and how many floors it takes. */
  getNextStageRewardData(towerId: number): { leftCeng: number | null; jl: readonly Price[] | null; tg: number | null } {
    const passed = this.getSingleCampTowerNum(towerId);
    const next = milestones(towerId).find(({ tg }) => tg > passed);
    return next ? { leftCeng: next.tg - passed, jl: next.jl, tg: next.tg } : { leftCeng: null, jl: null, tg: null };
  }
  getMainTowerDataByTowerZ() {
    return Object.values(tab.towerZ).find((row) => row!.type === 2);
  }

  // ---- red dots
  getDailyRewardRed(): boolean {
    return !this.getDailyRewardStatus() && this.getBeforeDayCampTowerNum() > 0;
  }
  getSingleStageRewardRed(towerId: number): boolean {
    const taken = this.getCampTowerStageRewardById(towerId);
    return dueGoals(milestones(towerId), this.getSingleCampTowerNum(towerId), taken).length > 0;
  }
  getStageRewardRed(): boolean {
    return CAMP_TOWERS.some((id) => this.getSingleStageRewardRed(id));
  }
  getProgressRewardRed(): boolean {
    const goals = Object.values(tab.towerJD).map((row) => row!);
    return dueGoals(goals, this.getCampTowerMinCengNum(), this.getCampTowerJdReward() ?? 0).length > 0;
  }
  getCampTowerChallengeRed(): boolean {
    return this.getTowerCampChallengeTime() > 0;
  }
  getCampTowerFailRed(): boolean {
    return !getLoaclDataWithUId(LOST);
  }
  /** A box above the floors passed waits whether there are tries or not. */
  isBoxDue(): boolean {
    const open = this.getCurOpenCampTowerId();
    return !!open && !!nextFloor(open, this.getCampTowerPassStageById(open))?.type;
  }
  getCampTowerBtnRed(): boolean {
    const open = this.getCurOpenCampTowerId();
    if (!open || !this.checkCampTowerOpen()[0] || !nextFloor(open, this.getCampTowerPassStageById(open))) return false;
    return this.isBoxDue() || (this.getCampTowerChallengeRed() && this.getCampTowerFailRed());
  }
  getCampTowerRed(): boolean {
    return this.checkCampTowerOpen()[0] && (this.getStageRewardRed() || this.getCampTowerBtnRed());
  }
  getCampTowerMainRed(): boolean {
    return (
      this.getCampTowerRed() ||
      (this.checkCampTowerOpen()[0] && (this.getDailyRewardRed() || this.getProgressRewardRed()))
    );
  }
}
