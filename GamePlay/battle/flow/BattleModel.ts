import { ARENA_SKIP_ABOVE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { AutoBattle, Battle, BattleHelp, ShownItem } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { ServerBattleInfo } from "../fighters/server";

const SPEED = "battleSpeed";
const speeds = [2, 3, 4] as const;
/** Until when the speed-up's red dot stays off. */
const SPEED_SEEN = "speedBattleTime";
/** Setting: minutes that a hired helper stays. */
const HELP_MINUTES = 4302;

export interface AssistHero {
  index: number;
  id: number;
  level: number;
  star: number;
  stage: number;
  power: number;
  inFormation: number;
}

/** How far the player has come on the main line, and how they like their battles. Tells of a new stage, a new helper, or anything. */
export class BattleModel extends BaseModel<"newStage" | "help", Partial<Battle>> {
  /** Stage ids by their number on the main line, from 1. */
  private battleStageLevel: number[] = [];
  private battleInfo: ServerBattleInfo | undefined;
  private beginMainBattle = false;
  private showMorale = false;
  /** What was won, and from which stage on, while the screen saves power. */
  private readonly battleReward = new Map<number, ShownItem>();
  private saveModelIdStart = firstStage;

  // ---- the server's record ----
  setData(record: Partial<Battle>): void {
    this._baseData = record;
    this.battleStageLevel = [];
    for (const row of Object.values(tab.stage)) this.battleStageLevel[row!.ib] = row!.id;
  }
  updateData(changes: Partial<Battle>): void {
    if (!this.battleStageLevel.length) this.setData({});
    const helper = JSON.stringify(this._baseData.help?.using);
    Object.assign(this._baseData, changes);
    getModel("StageModel").updateMainStageData(this.getStageId());
    const newHelper = JSON.stringify(this._baseData.help?.using) !== helper;
    if (Object.hasOwn(changes, "stageId")) this.reflashData("newStage");
    if (newHelper) this.reflashData("help");
    this.reflashData();
  }
  getData(): Partial<Battle> {
    return this._baseData;
  }

  // ---- stages ----
  getStageId(): number {
    return this._baseData.stageId || firstStage;
  }
  /** The number that players know a stage by. */
  getStageLvById(stageId: number): number {
    return tab.stage[stageId]!.ib;
  }
  getBattleStageLevel(): readonly number[] {
    return this.battleStageLevel;
  }
  /** The highest chapter whose reward was taken. */
  get takeChapter(): number {
    return this._baseData.takeChapter ?? 0;
  }
  /** The server's record of the last stage that began. */
  getBattleInfo(): ServerBattleInfo | undefined {
    return this.battleInfo;
  }
  setBattleInfo(info: ServerBattleInfo | undefined): void {
    this.battleInfo = info;
  }

  // ---- speed ----
  getAutoBattle(): Partial<AutoBattle> {
    return this._baseData.auto ?? {};
  }
  /** Whether a speed-up runs. */
  getBattleSpeedStage(): boolean {
    return (this.getAutoBattle().endTime ?? 0) > getModel("UserModel").getServerTime();
  }
  /** This record comes before the player's id, so the choice is looked up when it is asked for. */
  getBattleSpeed(): number {
    const chosen = getLoaclDataWithUId(SPEED);
    return speeds.includes(chosen) ? chosen : speeds[0];
  }
  setBattleSpeed(speed: number): void {
    setLoaclDataWithUId(SPEED, speed);
  }
  /** Until the player has looked today. */
  getAutoBattleRed(): boolean {
    return getLoaclDataWithUId(SPEED_SEEN) !== nextMidnight();
  }
  saveAutoBattle(): void {
    setLoaclDataWithUId(SPEED_SEEN, nextMidnight());
  }
  getArenaBattleCanSkip(): boolean {
    return (
      !!this._baseData.arenaJump ||
      this.getStageLvById(this.getStageId()) > this.getStageLvById(Setting[ARENA_SKIP_ABOVE])
    );
  }

  // ---- the hired helper ----
  getHelpData(): Partial<BattleHelp> {
    return this._baseData.help ?? {};
  }
  /** One, as long as they stay. */
  getBattleHelpUseHero(): AssistHero[] {
    const { using, usingBegin = 0 } = this.getHelpData();
    if (!using || getModel("UserModel").getServerTime() >= usingBegin + 60 * Setting[HELP_MINUTES]) return [];
    const { id, level, star, stage = 0 } = using;
    return [{ index: 0, id, level, star, stage, power: 0, inFormation: 0 }];
  }

  // ---- while the screen saves power ----
  saveRewardForPowerModel(rewards: readonly ShownItem[]): void {
    for (const reward of rewards) {
      const count = reward.count + (this.battleReward.get(reward.id)?.count ?? 0);
      this.battleReward.set(reward.id, { ...reward, count });
    }
  }
  getRewardForPowerModel(): ShownItem[] {
    return [...this.battleReward.values()];
  }
  clearRewardForPowerModel(): void {
    this.battleReward.clear();
  }
  setSaveStageIdStart(): void {
    this.saveModelIdStart = this.getStageId();
  }
  getSaveStageIdDis(): { count: number; stageIdN: number; startStageId: number } {
    const stageIdN = this.getStageId();
    return { count: stageIdN - this.saveModelIdStart, stageIdN, startStageId: this.saveModelIdStart };
  }

  // ---- what screens tell each other ----
  /** Another battle's screen has closed: the main line may go on. */
  getBeginMainBattle(): boolean {
    return this.beginMainBattle;
  }
  setBeginMainBattle(on: boolean): void {
    this.beginMainBattle = on;
  }
  getShowMorale(): boolean {
    return this.showMorale;
  }
  setShowMorale(on: boolean): void {
    this.showMorale = on;
  }
}

const nextMidnight = (): number => DateTool.getFixedTimestamp(getModel("UserModel").getServerTime());
