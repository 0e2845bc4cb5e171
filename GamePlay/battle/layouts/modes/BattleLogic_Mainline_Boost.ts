/*
 * Replaces the battle's main loop by a show as soon as `boostMode` is not `None`.
 * `EnableBoostMode` empties the field and fills the pool of ids; from then on each tick may add a
 * crowd, moves the dummies towards the castle and removes those that arrive. Speed changes and the
 * end of the show only switch mode and ground speed, so the show's loop keeps running until `Init`
 * sets the mode back.
 */
import { tab } from "#content/tab";
import { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleRandom } from "../../sim/BattleRandom";
import { BattleMotion } from "../../sim/enums";
import type { BattleInfo } from "../../sim/types";
import { leave } from "../common/deaths";
import { advance, runGround, scroll } from "../common/moves";
import { BattleLogic_Mainline_Creater } from "./BattleLogic_Mainline_Creater";

export enum BattleBoostMode {
  None,
  Fast,
  Slow,
  Over,
}

const [FIRST_ID, LAST_ID] = [2, 300];
const AT_ONCE = 20;

/** A debug show: the castle races through crowds of dummies in place of the battle, until the next one starts. */
export class BattleLogic_Mainline_Boost extends BattleLogic_Mainline_Creater {
  boostMode = BattleBoostMode.None;
  boostPawnCount = 0;
  /**
   * Tick at which the next crowd is due; undefined means that no more come.
   */
  private boostSpawnTick: number | undefined = undefined;
  /** Ids that are free; the picture gives those back whose figures have gone. */
  boostPawnIDPool: number[] = [];
  private readonly boostRandom = new BattleRandom();

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.boostMode = BattleBoostMode.None;
    this.boostSpawnTick = undefined;
  }

  EnableBoostMode(): void {
    this.run(BattleBoostMode.Fast, 5, 500);
    for (const map of [this.heros, this.pawns, this.buildings, this.collisions, this.spawnPawnInfo]) map.clear();
    for (const map of [this.totems, this.addSkills, this.bunkerStages]) map.clear();
    this.addPawns = [];
    this.addHeros = [];
    this.addBuildings = [];
    this.addBuffs = [];
    this.addPlayerSkills = [];
    this.countPlayerDamageList = [];
    this.boostPawnCount = 0;
    this.boostSpawnTick = this.tick + 100;
    // Ids 2 to 300, both included, which makes 299.
    this.boostPawnIDPool = Array.from({ length: LAST_ID - FIRST_ID + 1 }, (_, i) => FIRST_ID + i);
  }

  ChangeBoostModeSpeed(times: number): void {
    // The level grows with the factor: 3 times gives 300.
    this.run(BattleBoostMode.Slow, times, 100 * times);
  }

  DisableBoostMode(stopSpawn: boolean): void {
    this.run(BattleBoostMode.Over, 1, 100);
    // Without further crowds the dummies already on the field still run on to the castle, as
    // `MainLoop` goes on moving them.
    if (stopSpawn) this.boostSpawnTick = undefined;
  }

  private run(mode: BattleBoostMode, times: number, level: number): void {
    this.boostMode = mode;
    runGround(this, times, level);
    scroll(this);
  }

  override MainLoop(tick: number): boolean {
    if (this.boostMode === BattleBoostMode.None) return super.MainLoop(tick);
    this.tick = tick;
    this.UpdateBunkerFrame();
    if (this.boostSpawnTick !== undefined && tick >= this.boostSpawnTick) {
      // Counted from the date that was due, not from `tick`, so a late tick does not shift the
      // rhythm.
      this.boostSpawnTick += 500;
      // Ids may come back in any order; sorting hands out the lowest first. A short pool gives a
      // smaller crowd: without returns, 299 ids make 14 crowds of 20 and one of 19.
      this.boostPawnIDPool.sort((a, b) => a - b);
      for (const id of this.boostPawnIDPool.splice(0, AT_ONCE)) this.addDummy(id);
    }
    for (const dummy of this.pawns.values()) {
      advance(this, dummy, 19, 30, dummy.speed, 0.31);
      // Dummies run on until their cell lies in the shield area; only then are they taken off the
      // field. Deleting from a Map while looping over it is allowed.
      if (!BattleConst.ShieldArea[dummy.x | 0]![dummy.y | 0]) continue;
      dummy.hp = 0;
      leave(this, dummy, this.cannon);
      this.pawns.delete(dummy.id);
    }
    return false;
  }

  private addDummy(id: number): void {
    const dummy = new BattleAgent();
    const random = this.boostRandom;
    dummy.id = id;
    dummy.camp = 2;
    dummy.D = tab.pawn[random.randomN(2) === 1 ? 211 : 210]!;
    dummy.artD = tab.heroArt[dummy.D.heroA]!;
    dummy.x = 17 + 14 * random.random();
    dummy.y = 33 + 14 * random.random();
    dummy.motion = BattleMotion.Move;
    dummy.moving = true;
    dummy.hp = 1;
    dummy.speed = 0.3;
    this.pawns.set(id, dummy);
    this.addPawns.push(dummy);
    // Counts those added since the show began; `MainLoop` does not lower it when one leaves.
    this.boostPawnCount++;
  }
}
