/*
 * Runs a wave battle that turns on one guest hero, kept in `baseHero`. `CreateHeros` sets it while
 * the line-up is being placed; the pawns' choice of target and both end checks then read it
 * unguarded, so the line-up has to stand before the first of them runs. The waves come from the
 * stage's plan, and the battle is won when none is left, waiting or on the field, while the guest
 * lives.
 */
import type { KpiStage } from "#content/tables/stages/stageResjx";
import type { BattleAgent } from "../../sim/BattleAgent";
import type { BattleInfo, FighterHeroInfo } from "../../sim/types";
import { startAuto } from "../common/lineUp";
import { bringForward, pendingHp, planWaves, spawnDueWaves } from "../common/waves";
import { Fixed_Bottom } from "../fixed-bottom/Fixed_Bottom";
import { createDefenders } from "../fixed-bottom/lineUp";

/** The performance dungeon: a guest is to live until every wave is beaten. */
export class BattleLogic_DungeonKpi_Creater extends Fixed_Bottom {
  baseHero: BattleAgent | undefined = undefined;

  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, false);
  }

  override Clear(): void {
    super.Clear();
    this.baseHero = undefined;
  }

  CreateHeros(): void {
    const { xl, lv1, wz } = this.stageD as KpiStage;
    // The callback runs inside `createDefenders`, after the main gun and before the heroes, so the
    // guest joins ahead of them.
    createDefenders(this, 16, () => {
      // Without a seat the guest is not among the heroes of the result.
      const info = { id: xl, level: lv1, stage: 1, star: 1, lairdStage: 1 } as FighterHeroInfo;
      // `CreateHero` is given the level less one, as for the other heroes: a `lv1` of 30 goes in
      // as 29.
      const guest = this.CreateHero(1, xl, lv1 - 1, ...wz, false, info);
      guest.boss = true;
      guest.cantModel = true;
      this.baseHero = guest;
      return guest;
    });
  }

  override InitPawnSpawner(): void {
    const stage = this.stageD as KpiStage;
    this.InitPatch(stage);
    this.stageLevel = stage.lv;
    planWaves(this, stage.wave);
    this.pawnMaxHp = this.pawnHp = pendingHp(this);
  }

  override SpawnPawn(tick: number): void {
    spawnDueWaves(this, tick);
    // Comes after the waves that are due by themselves in this tick, and only in stages with `tq`.
    if ((this.stageD as KpiStage).tq) bringForward(this, tick);
  }

  /** Nobody's time runs out here. */
  override UpdatePawns(tick: number): void {
    this.MoveAndFight(tick);
  }

  override PawnFindTarget(pawn: BattleAgent): BattleAgent | undefined {
    // All pawns go for the guest, however near other heroes are; the usual choice returns only
    // when it is dead.
    return this.baseHero!.hp > 0 ? this.baseHero : super.PawnFindTarget(pawn);
  }

  /**
   * An empty field is not enough: between two waves `pawns` can be empty while `spawnPawnInfo`
   * still holds entries.
   */
  private get cleared(): boolean {
    return !this.pawns.size && !this.spawnPawnInfo.size;
  }

  CheckBattleEnd(): boolean {
    return this.isSurrender || this.battleTime < this.tick || this.baseHero!.hp <= 0 || this.cleared;
  }

  CheckBattleWinner(): boolean {
    // The guest's life is asked again because the battle also ends by its death, possibly in the
    // tick that clears the field.
    return !this.isSurrender && this.tick <= this.battleTime && this.baseHero!.hp > 0 && this.cleared;
  }

  GetMainPawn(): BattleAgent | undefined {
    return this.baseHero;
  }
}
