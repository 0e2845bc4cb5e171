/*
 * Plays a stage in phases: the waves of a cycle, then the chest, then for some stages a dash of
 * the castle. `SpawnPawn` moves from one phase to the next whenever nothing is waiting or standing
 * on the field, and the battle ends normally only when the dash is over or was skipped. A helping
 * hero runs on its own clock in `Update` and holds the end back until it has left.
 * `InitPawnSpawner` settles beforehand when everything comes, what gold each enemy carries and how
 * much life the enemy has in all.
 */
import { GOLD } from "#content/items";
import { BattleSetting, tab } from "#content/tab";
import type { Stage } from "#content/tables/stages/stage";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleDieKind, BattleMoveType, BattleState } from "../../sim/enums";
import type { BattleInfo } from "../../sim/types";
import { addGroup } from "../centre/groups";
import { Scrolling_Center } from "../centre/Scrolling_Center";
import { countWaves } from "../centre/waves";
import { join } from "../common/lineUp";
import { runGround, scroll } from "../common/moves";
import { byTime, estimateHp } from "../common/waves";

/** The castle drives on at full speed after a stage. */
export enum DashState {
  None,
  Ready,
  Start,
  Over,
}

/** The chest that comes down the middle; others keep to the upper right of it. */
const MIDDLE_CHEST = 60900;
/**
 * Handed to `OnRoleDie` in the killer's place, so that the helper vanishes instead of falling.
 */
const left = { DieKind: BattleDieKind.DieDisappear };

/** The stages of the main screen: gold for every enemy, a treasure chest at the end, sometimes a hero who helps. */
export class BattleLogic_Mainline_Creater extends Scrolling_Center {
  /** The chest has come, or the stage has none. */
  atmAppear = false;
  atmID = 0;

  /** Gold for each enemy, at least 1. */
  private goldPer = 0;
  /** What does not divide, for the first one. */
  private goldLast = 0;

  dashState = DashState.None;
  private dashStartTime: number | undefined = undefined;
  private dashOverTime: number | undefined = undefined;

  private assist: BattleAgent | undefined = undefined;
  private assistAppearTick: number | undefined = undefined;
  private assistDisappearTick: number | undefined = undefined;

  private get stage(): Stage {
    return this.stageD as Stage;
  }

  private get cleared(): boolean {
    // Buildings count as well: while one stands, neither chest nor dash comes.
    return !this.spawnPawnInfo.size && !this.pawns.size && !this.buildings.size;
  }

  override Init(info: BattleInfo): void {
    super.Init(info);
    this.battleTime = BattleSetting.MAINLINE_BATTLE_TIME ?? 180000;
    this.dashState = DashState.None;
    this.dashStartTime = this.dashOverTime = undefined;
    this.assist = this.assistDisappearTick = undefined;
    this.assistAppearTick = this.stage.help?.[1];
  }

  override InitPawnSpawner(): void {
    super.InitPawnSpawner();
    const { stage } = this;
    this.InitPatch(stage);
    this.stageLevel = stage.level;
    this.levelNextType = stage.next;
    this.planCycle();
    countWaves(this);
    // A reward of 1000 for 30 enemies gives 33 each and leaves 10, so the first carries 43. With a
    // reward of 5 for 8 enemies the minimum of 1 applies and the rest is held at 0 instead of -3.
    this.goldPer = Math.trunc(stage.reward / this.pawnCount) || 1;
    this.goldLast = Math.max(stage.reward - this.goldPer * this.pawnCount, 0);

    const chest = stage.ak ?? 100;
    // A stage without `ak` gets chest 100; an `ak` of 0 means no chest, which then counts as
    // having come, so that the later phases do not wait for it.
    this.atmAppear = !chest;
    if (!chest) return;
    this.atmID = tab.stageInfo[chest]!.npc![0]![0];
    // Rounded down before and after the morale: 1000.7 at a morale of 1.5 gives 1000, then 1500. A
    // morale that is missing or 0 counts as 1.
    const hp = Math.floor(Math.floor(estimateHp(this, this.atmID)) * (this.battleInfo.morale || 1));
    // The chest's life belongs to the total from the start, long before it appears.
    this.pawnMaxHp += hp;
    this.pawnHp += hp;
  }

  private planCycle(): void {
    const cycle = tab.cycle[this.battleInfo.cycleId!]!;
    if (cycle.pawnReplace)
      for (const [pawn, by] of tab.pawnRpl[cycle.pawnReplace]!.replace) this.pawnReplayMap.set(pawn, by);
    // `start` is where the current wave begins, in ms. With stage times of 20 and 30, waves 1, 2
    // and 3 begin at 0, 20000 and 50000, and an entry of wave 2 with a time of 1500 is due at
    // 21500.
    let start = 0;
    for (const [i, wave] of cycle.mlWave!.entries()) {
      for (const id of byTime(wave)) {
        const D = tab.stageInfo[id]!;
        // Keyed by the entry's id, so an id may occur only once in a cycle: a second one would
        // replace the first.
        this.spawnPawnInfo.set(id, { time: D.time + start, wave: i + 1, D });
      }
      start += 1000 * this.stage.time[i]!;
    }
  }

  override OnSpawn(agent: BattleAgent): void {
    agent.loot = [[GOLD, this.goldPer + this.goldLast]];
    // Cleared after the first spawn, so the remainder is paid out once.
    this.goldLast = 0;
  }

  override SpawnPawn(tick: number): void {
    super.SpawnPawn(tick);
    // Reached again after the chest: while it is among the pawns the field is not cleared, and the
    // dash waits.
    if (!this.cleared) return;
    if (!this.atmAppear) {
      this.bringChest(tick);
      return;
    }
    // True only before a dash is planned. `DashStart` clears one date but sets the other, which
    // stays set, so a battle has at most one dash. If the field is clear at 40000, the dash starts
    // at 41000 and is over at 42000.
    if (this.dashStartTime === undefined && this.dashOverTime === undefined) {
      if (this.stage.id >= BattleSetting.CASTLE_WIN_RUSH && !this.stage.help) this.DashReady(tick);
      else this.dashState = DashState.Over;
    }
    if (this.dashStartTime !== undefined && tick >= this.dashStartTime) this.DashStart(tick);
    if (this.dashOverTime !== undefined && tick >= this.dashOverTime) this.DashOver();
  }

  /** Everybody turns on the chest, which goes by itself after a while. */
  private bringChest(tick: number): void {
    this.atmAppear = true;
    // The same shift goes into the place of birth and the place to stay, so a chest at the side
    // comes down parallel to one in the middle.
    const [dx, dy] = this.atmID === MIDDLE_CHEST ? [0, 0] : [2.5, 7];
    const [x, y] = BattleSetting.CHEST_CREATE_POS;
    const chest = this.CreatePawnAlpha(this.atmID, this.stageLevel - 1, 0, x + dx, y + dy);
    chest.loot = [[this.stage.adl ?? 11001, 1]];
    chest.moveType = BattleMoveType.Atm;
    // A point in time, not a duration: a chest that comes at 50000 with the default of 15000 lasts
    // until 65000.
    chest.summonLife = tick + (BattleSetting.CHESET_AUTO_DEAD ?? 15000);
    chest.forceX = BattleSetting.CHEST_STAY_POS[0] + dx;
    chest.forceY = BattleSetting.CHEST_STAY_POS[1] + dy;
    addGroup(this, chest, 0);
    for (const hero of this.heros.values()) hero.target = chest;
    if (this.replayShow) this.addPawns.push(chest);
  }

  private DashReady(tick: number): void {
    this.dashStartTime = tick + 1000;
    this.dashState = DashState.Ready;
    this.autoCastSkill[1] = false;
  }

  private DashStart(tick: number): void {
    this.dashStartTime = undefined;
    this.dashOverTime = tick + 1000;
    this.dashState = DashState.Start;
    this.autoCastSkill[1] = false;
    runGround(this, 10, 500);
    scroll(this);
  }

  private DashOver(): void {
    this.dashState = DashState.Over;
    runGround(this);
    scroll(this);
  }

  override Update(tick: number): boolean {
    if (super.Update(tick)) return true;
    if (this.state !== BattleState.Ing) return false;
    // Who has not come to the chest in time has lost.
    if (!this.atmAppear && tick >= this.battleTime) this.SetSurrender(true);
    this.updateAssist(tick);
    return false;
  }

  private updateAssist(tick: number): void {
    const { help } = this.stage;
    if (!help) return;
    if (this.assistAppearTick !== undefined && tick >= this.assistAppearTick) {
      // Clearing the date makes the helper come only once.
      this.assistAppearTick = undefined;
      this.assist = this.CreateHero(1, help[0], 1, help[2], help[3], true, undefined, 1);
      this.assist.showBunker = "assistBunker";
      join(this, this.assist);
    }
    if (!this.assist) return;
    // Fixed the first time the field is seen clear while the helper is there; pawns that come
    // later do not put it off.
    if (this.assistDisappearTick === undefined && this.cleared)
      this.assistDisappearTick = tick + (BattleSetting.FIRSTCHARGESTAGE_ENEMYDEAD_DELAY ?? 1500);
    if (this.assistDisappearTick === undefined || tick < this.assistDisappearTick) return;
    this.OnRoleDie(this.assist, left);
    // Letting go of the helper matters for `CheckBattleEnd`, which does not report a finished
    // stage while `assist` is set.
    this.assist = this.assistDisappearTick = undefined;
  }

  override CheckBattleEnd(): boolean {
    const over = this.cleared && this.dashState === DashState.Over && !this.assist;
    return this.isSurrender || over || !this.heros.size || this.battleTime < this.tick;
  }

  /** Once the chest has come, time no longer decides. */
  override CheckBattleWinner(): boolean {
    // Until the chest has come, the time limit still counts. A stage without one has `atmAppear`
    // set from the start, so there only surrender or the loss of all heroes prevents victory.
    return !this.isSurrender && this.heros.size > 0 && (this.atmAppear || this.battleTime >= this.tick);
  }

  /** The chest may be aimed at wherever it sways. */
  override CheckAutoTargetArea(agent: BattleAgent): boolean {
    return this.atmAppear || super.CheckAutoTargetArea(agent);
  }

  GetBattleTick(): number {
    return this.tick;
  }

  /** ms left. */
  GetLastBattleTick(): number {
    // Held at 0 once time has run out, since the battle may be asked after its limit.
    return Math.max(this.battleTime - this.tick, 0);
  }
}
