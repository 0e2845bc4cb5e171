import { tab } from "#content/tab";
import type { MainBossChapter } from "#content/tables/stages/mainBossChapter";
import type { MainBossStage } from "#content/tables/stages/mainBossStage";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { MainBoss, MainBossAfk } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { beatenChapters, bossBonus, isOpenAt, type Jar, jarAt, jarSize, NOBODY, nextRival, placeOf } from "./bossRules";

/** Kept on this device: the rival whom the player has seen today, and chapters that they have seen open. */
const [MET, SEEN] = ["mainBossRed", "unlockChapter"];

/** Boss Street: who is beaten, and what lies in the jar. */
export class MainBossModel extends BaseModel<undefined, Partial<MainBoss>> {
  getMainBossData(): Partial<MainBoss> {
    return this._baseData;
  }

  // ---- the street ----
  /** The last rival beaten, or NOBODY. */
  get last(): number {
    return this._baseData.stage?.stageId || NOBODY;
  }
  /** Who is next; nobody at the end. */
  get next(): MainBossStage | undefined {
    return nextRival(this.last);
  }
  /** The next one waits for the player, not for the main line. */
  get mayFight(): boolean {
    return !!this.next && this.hasPassed(this.next);
  }
  /** Whether the main line has come far enough for a chapter or rival. */
  hasPassed(place: { condition: number }): boolean {
    return isOpenAt(getModel("BattleModel").getStageId(), place);
  }
  /** How many rivals the chapter of the last one has. */
  getUnLockStageNum(): number {
    return tab.mainBossChapter[placeOf(this.last).chapter]!.stageNum;
  }
  /** How many chapters are beaten. */
  getCurUnLockChapter(): number {
    return beatenChapters(this.last);
  }
  /** The one of the next rival; at the end the last one. */
  getCurChapterData(): MainBossChapter {
    return tab.mainBossChapter[placeOf(this.next?.id ?? this.last).chapter]!;
  }
  /** Those that add something to the idle income. */
  getRwChapterData(): (MainBossChapter & { item: number })[] {
    return Object.values(tab.mainBossChapter).filter((row): row is MainBossChapter & { item: number } => !!row!.item);
  }
  /** How many of a chapter are beaten. */
  beatenOf(chapter: number): number {
    const last = placeOf(this.last);
    return chapter === last.chapter ? last.n : chapter < last.chapter ? tab.mainBossChapter[chapter]!.stageNum : 0;
  }
  /** Its prize waits. */
  isDue(chapter: number): boolean {
    return chapter <= this.getCurUnLockChapter() && !this.isTaken(chapter);
  }
  isTaken(chapter: number): boolean {
    return !!this._baseData.reward?.takenIds.includes(chapter);
  }
  private get anyDue(): boolean {
    return Object.values(tab.mainBossChapter).some((row) => this.isDue(row!.id));
  }
  getAfkAddEffect(): { rate1: number; exrt2: number } {
    return bossBonus(this.getCurUnLockChapter());
  }

  // ---- the jar ----
  /** What is collected: a row of mainBossAuto, and since when. */
  get tip(): Partial<MainBossAfk> {
    return this._baseData.afk ?? {};
  }
  /** As the chosen tips, or as others that are to take their place. */
  jar(as?: number): Jar {
    return jarAt(this.tip, getModel("UserModel").getServerTime(), as);
  }
  checkMainBossPieceFill(): boolean {
    return this.jar().tips >= jarSize();
  }
  /** Somebody would leave tips, but the player has not said which. */
  get mustChoose(): boolean {
    return !this.tip.id && this.getCurUnLockChapter() > 0;
  }

  // ---- what calls the player ----
  getMainRedPoint(): boolean {
    if (!SystemUtils.isOpen("mainBoss")) return false;
    return this.mustChoose || this.checkMainBossPieceFill() || this.anyDue || this.checkStageRedPoint();
  }
  /** The next one can be fought, and the player has not looked at them today. */
  checkStageRedPoint(): boolean {
    return this.mayFight && !getLoaclDataWithUId(this.metToday);
  }
  meetNext(): void {
    if (!this.checkStageRedPoint()) return;
    setLoaclDataWithUId(this.metToday, true);
    this.reflashData();
  }
  private get metToday(): string {
    return `${MET}_${getModel("UserModel").serverOpenDay}_${this.next?.id}`;
  }
  /** A prize waits, or a chapter has opened that the player has not seen. */
  checkLightEffShow(): boolean {
    const chapter = this.getCurChapterData();
    return this.anyDue || (this.mayFight && !getLoaclDataWithUId(SEEN + chapter.id));
  }
  /** The player stands before the street. */
  lookAround(): void {
    const { id } = this.getCurChapterData();
    if (!this.mayFight || getLoaclDataWithUId(SEEN + id)) return;
    setLoaclDataWithUId(SEEN + id, true);
    this.reflashData();
  }
}
