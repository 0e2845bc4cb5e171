/*
 * Stages a timed hunt for one boss pawn that stands on the field from the start, with its escorts
 * around it. `InitPawnSpawner` creates them and keeps the boss in `mainPawn`, on which the attack
 * step and both end checks rely without asking whether it is there, so the spawner has to run
 * before them. Escorts count neither towards victory nor towards the enemy's total life.
 */
import type { GoldStage } from "#content/tables/stages/stageResjb";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleDirection } from "../../sim/enums";
import type { BattleInfo } from "../../sim/types";
import { startAuto } from "../common/lineUp";
import { estimateHp } from "../common/waves";
import { Fixed_Bottom } from "../fixed-bottom/Fixed_Bottom";
import { createDefenders } from "../fixed-bottom/lineUp";

/** The gold dungeon: a rich pawn, guarded by escorts that nobody can aim at, is to be killed in time. */
export class BattleLogic_DungeonCoin_Creater extends Fixed_Bottom {
  mainPawn: BattleAgent | undefined = undefined;

  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, false);
  }

  override Clear(): void {
    super.Clear();
    this.mainPawn = undefined;
  }

  CreateHeros(): void {
    createDefenders(this, 13);
  }

  override InitPawnSpawner(): void {
    const stage = this.stageD as GoldStage;
    this.InitPatch(stage);
    this.stageLevel = stage.lv;
    const boss = this.CreatePawnAlpha(stage.gw1, stage.lv - 1, 0, ...stage.sgk);
    boss.boss = true;
    this.mainPawn = boss;
    if (this.replayShow) this.addPawns.push(boss);

    const ratios = { other: stage.jc ?? 6 };
    // `qy` is a flat list of x and y in turn: with four numbers the loop runs for i = 0 and i = 2
    // and makes two escorts.
    for (let i = 0; i < stage.qy.length; i += 2) {
      const escort = this.createSummonAlpha(2, stage.mb, ratios, stage.qy[i]!, stage.qy[i + 1]!, boss, 2);
      // These are counters, not flags, hence the increment. The searches in `targets.ts` pass over
      // whoever has a value other than 0 at index 5.
      for (let kind = 1; kind <= 7; kind++) escort.cantBeLock[kind]!++;
      escort.ignoreCount = true;
      if (this.replayShow) this.addPawns.push(escort);
    }
    this.pawnMaxHp = this.pawnHp = Math.floor(estimateHp(this, stage.gw1));
  }

  /** Who cannot attack looks for nobody. */
  override PawnFindTarget(pawn: BattleAgent): BattleAgent | undefined {
    return pawn.cantAtk > 0 ? undefined : super.PawnFindTarget(pawn);
  }

  /** The rich pawn faces the player while it stands. */
  override UpdatePawns_Attack(tick: number): void {
    super.UpdatePawns_Attack(tick);
    // Must follow the inherited step, so that this direction is the one that remains.
    this.mainPawn!.dir = BattleDirection.Down;
  }

  CheckBattleEnd(): boolean {
    // The last tick still belongs to the battle: with a `battleTime` of 60000 it goes on at 60000
    // and ends at 60001.
    return this.isSurrender || this.battleTime < this.tick || this.mainPawn!.hp <= 0 || !this.heros.size;
  }

  CheckBattleWinner(): boolean {
    // A kill on the last tick wins, even if the last hero falls in the same tick; a surrender
    // outweighs it.
    return !this.isSurrender && this.tick <= this.battleTime && this.mainPawn!.hp <= 0;
  }

  GetMainPawn(): BattleAgent | undefined {
    return this.mainPawn;
  }
}
