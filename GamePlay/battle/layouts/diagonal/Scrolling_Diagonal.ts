import type { BattleAgent, BattleKiller } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import type { HeroTable } from "../../sim/creation/hero";
import type { BattleInfo, BattleSideStat, FighterInfo, FighterUnitInfo } from "../../sim/types";
import { aimHeroes, attackWithHeroes, firstLiving } from "../common/attacks";
import { BattleLayout } from "../common/BattleLayout";
import { heroDies } from "../common/deaths";
import { runGround } from "../common/moves";
import { sideStat } from "../common/result";
import { endForcedMoves, endLifeTimes } from "../common/upkeep";
import { createSide } from "./lineUp";

type Agents = ReadonlyMap<number, BattleAgent>;

/** Two line-ups face each other across the field. Nobody walks, and everyone reaches everyone. */
export abstract class Scrolling_Diagonal extends BattleLayout {
  /** By camp: seats of the line-up -> agent ids. Camp 1 has seats 1 to 6 and its gun at 7, camp 2 the same from 8 on. */
  readonly gridHeroId = [undefined, new Map<number, number>(), new Map<number, number>()] as const;
  /** How far each side stands from its bunker's usual place. */
  readonly sideOffset: readonly (readonly [dx: number, dy: number])[] = [
    [-4, -13],
    [4, 6],
  ];
  /** Where the other side's heroes come from. */
  readonly enemyTable: HeroTable = 0;
  override readonly aimedByHand = false;

  private getHP2Tick = 0;
  private getMaxHP2Tick = 0;
  private lastHP2 = 0;
  private lastMaxHP2 = 0;

  override Init(info: BattleInfo): void {
    super.Init(info);
    runGround(this);
    this.sceneSpeedLevelAdd = 0;
    this.getHP2Tick = this.getMaxHP2Tick = this.lastHP2 = this.lastMaxHP2 = 0;
  }

  override Clear(): void {
    super.Clear();
    this.gridHeroId[1].clear();
    this.gridHeroId[2].clear();
  }

  /** Both sides cast; a side without skills of its own gets no added ones either. */
  override initPlayerSkill(): void {
    for (const camp of [1, 2] as const) if (this.battleInfo.fighters[camp - 1]?.skills) this.fillPlayerSkills(camp);
  }

  CreateHeros(): void {
    createSide(this, 1);
    createSide(this, 2);
  }

  /** A member of a line-up was made. */
  OnBorn(_agent: BattleAgent, _info: FighterUnitInfo): void {}

  override UpdateHeros(tick: number): void {
    endLifeTimes(this, this.heros, tick);
    endLifeTimes(this, this.enemyHeros, tick);
    aimHeroes(this, this.heros);
    aimHeroes(this, this.enemyHeros);
    attackWithHeroes(this, this.heros, tick, true);
    attackWithHeroes(this, this.enemyHeros, tick, true);
    endForcedMoves(this.heros, tick);
    endForcedMoves(this.enemyHeros, tick);
  }

  HeroFindTarget(hero: BattleAgent): BattleAgent | undefined {
    return firstLiving(this.herosOf(3 - hero.camp), BattleConst.PVP_Find_Enemy_Order[hero.camp as 1 | 2][hero.gridId!]);
  }

  override CannonFindAutoTarget(): BattleAgent | undefined {
    return this.gunTarget(1, 2, this.enemyHeros);
  }

  override CannonFindAutoTarget2(): BattleAgent | undefined {
    return this.gunTarget(2, 1, this.heros);
  }

  /** Guns read their list as seats, so they never aim at summons. */
  private gunTarget(camp: 1 | 2, other: 1 | 2, opposing: Agents): BattleAgent | undefined {
    const order = BattleConst.PVP_Find_Enemy_Order[camp][0]!;
    for (let i = 0; i < order.length; i++) {
      const target = opposing.get(this.gridHeroId[other].get(order[i]!)!);
      if (target) return target;
    }
    return undefined;
  }

  OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void {
    heroDies(this, agent, killer);
  }

  /** A battle that runs out of time is lost, whoever is left. */
  CheckBattleEnd(): boolean {
    return this.isSurrender || !this.heros.size || !this.enemyHeros.size || this.battleTime < this.tick;
  }

  CheckBattleWinner(): boolean {
    return !this.isSurrender && this.heros.size > 0 && this.battleTime >= this.tick;
  }

  override countSides(): BattleSideStat[] {
    return [sideStat(this, 1), sideStat(this, 2)];
  }

  override OnTouchStart(): void {}

  GetEnemyFighter(): FighterInfo {
    return this.battleInfo.fighters[1]!;
  }

  /** At most 200 ms old. */
  GetEnemyHerosHP(): number {
    if (this.tick >= this.getHP2Tick) {
      this.getHP2Tick = this.tick + 200;
      this.lastHP2 = 0;
      for (const hero of this.enemyHeros.values()) if (!hero.summonType) this.lastHP2 += hero.hp;
    }
    return this.lastHP2;
  }

  /** At most 10 s old. */
  GetEnemyHerosMaxHP(): number {
    if (this.tick >= this.getMaxHP2Tick) {
      this.getMaxHP2Tick = this.tick + 10000;
      this.lastMaxHP2 = 0;
      for (const hero of this.enemyHeros.values()) if (!hero.summonType) this.lastMaxHP2 += hero.maxhp;
    }
    return this.lastMaxHP2;
  }
}
