import type { DemoStage } from "#content/tables/stages/tishen";
import { createGun, startAuto } from "../battle/layouts/common/lineUp";
import { bringForward, estimateHp, pendingHp, planWaves, spawnDueWaves } from "../battle/layouts/common/waves";
import { Fixed_Bottom } from "../battle/layouts/fixed-bottom/Fixed_Bottom";
import { createHeroes } from "../battle/layouts/fixed-bottom/lineUp";
import type { BattleAgent } from "../battle/sim/BattleAgent";
import type { BattleInfo } from "../battle/sim/types";

type Cell = readonly [x: number, y: number];
const GUN: Cell = [19, 20];
const SEATS: { [seat: number]: Cell } = {
  1: [16, 22],
  2: [22, 22],
  3: [13, 19.5],
  4: [25, 19.5],
  5: [15, 17],
  6: [23, 17],
};
/** Where the strongest one stands from the start, and the levels that it has above the first. */
const BOSS: Cell = [26, 35];
const BOSS_LEVEL = 3000;

/** Whoever comes is one of these. */
export const crowd = [
  201, 202, 203, 204, 205, 206, 207, 208, 209, 210, 211, 212, 213, 214, 215, 216, 217, 218, 219, 220, 222,
] as const;

/** The trial version's battle: a crew against waves of whom nobody knows who they are, and somebody strong behind them. */
export class BattleLogic_Tishen_Creater extends Fixed_Bottom {
  mainPawn: BattleAgent | undefined = undefined;

  override Init(info: BattleInfo): void {
    super.Init(info);
    startAuto(this, false);
    this.SetAutoBattle(true);
  }
  override Clear(): void {
    super.Clear();
    this.mainPawn = undefined;
  }

  CreateHeros(): void {
    const { cannon } = this.battleInfo.fighters[0]!;
    if (createGun(this, 1, cannon, [...GUN], [0, 0])) this.heroRangeCount++;
    createHeroes(this, (seat) => SEATS[seat]!);
  }

  override InitPawnSpawner(): void {
    const stage = this.stageD as DemoStage;
    this.InitPatch(stage);
    this.stageLevel = stage.lv;
    planWaves(this, stage.wave);
    const boss = super.CreatePawnAlpha(stage.xl, BOSS_LEVEL, 0, ...BOSS);
    boss.boss = true;
    if (this.replayShow) this.addPawns.push(boss);
    this.mainPawn = boss;
    this.pawnMaxHp = this.pawnHp = Math.floor(estimateHp(this, stage.xl) + pendingHp(this));
  }
  override SpawnPawn(tick: number): void {
    spawnDueWaves(this, tick);
    if ((this.stageD as DemoStage).tq) bringForward(this, tick);
  }
  /** Drawn by the battle itself: the same seed brings the same ones. */
  override CreatePawnAlpha(_kind: number, level: number, addDef: number, x: number, y: number): BattleAgent {
    return super.CreatePawnAlpha(crowd[this.crandomN(crowd.length) - 1]!, level, addDef, x, y);
  }

  /** Nobody's time runs out here. */
  override UpdatePawns(tick: number): void {
    this.MoveAndFight(tick);
  }
  override HeroFindTarget(hero: BattleAgent): BattleAgent | undefined {
    return super.HeroFindTarget(hero) ?? this.pawns.values().next().value;
  }

  private get cleared(): boolean {
    return !this.pawns.size && !this.spawnPawnInfo.size;
  }
  CheckBattleEnd(): boolean {
    return this.isSurrender || this.battleTime < this.tick || this.cleared || !this.heros.size;
  }
  CheckBattleWinner(): boolean {
    return !this.isSurrender && this.tick <= this.battleTime && this.cleared;
  }
  GetMainPawn(): BattleAgent | undefined {
    return this.mainPawn;
  }
}
