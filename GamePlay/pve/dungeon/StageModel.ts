import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { StageCoin, StageKpi, StageRes } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { type Dungeon, dungeonNames, dungeons, isTierOpen, nextTier, tierRow, tiersOf } from "./dungeonRules";

/** Kept on this device: the player fights without looking at the line-up first. */
const STRAIGHT = { gold: "dungeonSFCoin", performance: "dungeonSFKpi" } as const;

/** How far the player has come in both dungeons. */
export class StageModel extends BaseModel<undefined, Partial<StageRes>> {
  /** The player has looked at it since it last had something new. */
  private readonly seen: Record<Dungeon, boolean> = { gold: false, performance: false };
  /** The stage of the main line that the next tier last waited for. */
  private readonly waitsFor: { [dungeon in Dungeon]?: number } = {};

  getCoinData(): Partial<StageCoin> {
    return this._baseData.coin ?? {};
  }
  getKpiData(): Partial<StageKpi> {
    return this._baseData.kpi ?? {};
  }
  /** The highest tier won. */
  passed(dungeon: Dungeon): number | undefined {
    return this._baseData[dungeons[dungeon].part]?.passStage || undefined;
  }
  /** The next one to win; after the last victory the last one. */
  current(dungeon: Dungeon): number {
    return nextTier(dungeon, this.passed(dungeon)) ?? tiersOf(dungeon).at(-1)!;
  }
  getCoinStageId(): number {
    return this.current("gold");
  }
  getKpiStageId(): number {
    return this.current("performance");
  }
  /** Whether a main gun shines at the next tier; 1 asks about the performance dungeon, 2 about the gold one. */
  getIsTuijianGun(kind: 1 | 2, gunId: number): boolean {
    const dungeon = kind === 1 ? "performance" : "gold";
    return tierRow(dungeon, this.current(dungeon)).zp.includes(gunId);
  }

  getMainRed(): boolean {
    return dungeonNames.some((dungeon) => this.getRedBySystemId(dungeon));
  }
  /** Free sweeps wait, and the player has not looked yet. */
  getRedBySystemId(dungeon: Dungeon): boolean {
    if (this.seen[dungeon] || !SystemUtils.isOpen("resources") || !SystemUtils.isOpen(dungeon)) return false;
    const { counter } = dungeons[dungeon];
    return tab.reflashBuy[counter]!.time_free > (getModel("RefreshModel").getDataByRefreshId(counter)?.times ?? 0);
  }
  changeEnterView(dungeon: Dungeon): void {
    this.seen[dungeon] = true;
    this.noteGate(dungeon);
    this.reflashData();
  }
  /** A victory leads to the next tier, which may be closed. */
  protected override laterUpdate(): void {
    for (const dungeon of dungeonNames) this.noteGate(dungeon);
    super.laterUpdate();
  }
  private noteGate(dungeon: Dungeon): void {
    const next = this.current(dungeon);
    if (!isTierOpen(dungeon, next, getModel("BattleModel").getStageId()))
      this.waitsFor[dungeon] = tierRow(dungeon, next).gq;
  }
  /** The main line has gone on: a tier that waited for it is news. */
  updateMainStageData(stageId: number): void {
    const stage = tab.stage[stageId]?.ib ?? 0;
    for (const dungeon of dungeonNames) {
      const gate = this.waitsFor[dungeon];
      if (gate === undefined || stage <= gate) continue;
      this.seen[dungeon] = false;
      delete this.waitsFor[dungeon];
    }
  }

  goesStraight(dungeon: Dungeon): boolean {
    return !!getLoaclDataWithUId(STRAIGHT[dungeon]);
  }
  goStraight(dungeon: Dungeon, on: boolean): void {
    setLoaclDataWithUId(STRAIGHT[dungeon], on);
  }
}
