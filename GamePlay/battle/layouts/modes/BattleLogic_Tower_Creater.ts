import type { Floor } from "#content/floors";
import { tab } from "#content/tab";
import type { BattleInfo } from "../../sim/types";
import { startAuto } from "../common/lineUp";
import { pendingHp, planWaves, spawnDueWaves } from "../common/waves";
import { Scrolling_LeftBottom } from "../left-bottom/Scrolling_LeftBottom";

/** The castle holds out against every wave of a tower's floor. */
export class BattleLogic_Tower_Creater extends Scrolling_LeftBottom {
  override readonly herosOffset = [-4, -12] as const;

  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, false);
  }

  override InitPawnSpawner(): void {
    const stage = this.stageD as Floor;
    this.InitPatch(stage);
    this.stageLevel = stage.lv;
    planWaves(this, tab.cycle[this.battleInfo.cycleId!]!.wave!);
    this.pawnMaxHp = this.pawnHp = pendingHp(this);
  }

  override SpawnPawn(tick: number): void {
    spawnDueWaves(this, tick);
  }

  /** No pawn of the tower is shown apart. */
  GetMainPawn(): undefined {}
}
