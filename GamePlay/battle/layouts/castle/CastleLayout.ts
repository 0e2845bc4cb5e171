import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleInfo } from "../../sim/types";
import { aimPawns } from "../common/attacks";
import { BattleLayout } from "../common/BattleLayout";
import { updateBeatBacks } from "../common/beatBack";
import { inBattleArea, runGround } from "../common/moves";
import { endLifeTimes } from "../common/upkeep";
import { findAutoTarget } from "./autoTarget";
import { initCrush, updateCrush } from "./crush";
import { attackWithPawns, movePawns } from "./pawns";
import { createCastle } from "./seats";

/** A scrolling field on which pawns storm the player's castle: the main gun in its bunker and the heroes around it. */
export abstract class CastleLayout extends BattleLayout {
  override readonly collisions = new Map<number, BattleAgent>();
  /** How far the castle stands from its usual place. */
  readonly herosOffset: readonly [dx: number, dy: number] = [0, 0];
  /** The pawn that has come nearest to where it walks to, in this tick. */
  nearestPawn: BattleAgent | undefined = undefined;
  nearestPawnDis2 = 999999;

  /** The bunker's rollers: whether it has any, whether the periodic ones run, and their times in ms. */
  crushEnable = false;
  crush = false;
  crushInv = 0;
  crushTickBegin = 0;
  crushTickEnd = 0;

  /** A step of a pawn that nothing holds. */
  abstract MovePawn(pawn: BattleAgent, tick: number): void;

  override Init(info: BattleInfo): void {
    super.Init(info);
    initCrush(this);
    this.SceneBeginMove();
  }

  override Clear(): void {
    super.Clear();
    this.nearestPawn = undefined;
  }

  CreateHeros(): void {
    createCastle(this);
  }

  /** Starts the scroll of the ground. */
  SceneBeginMove(): void {
    runGround(this);
    this.sceneSpeedLevelAdd = 0;
  }

  override UpdatePawns(tick: number): void {
    this.nearestPawn = undefined;
    this.nearestPawnDis2 = 999999;
    endLifeTimes(this, this.pawns, tick);
    aimPawns(this);
    this.UpdateGroups();
    attackWithPawns(this, tick);
    movePawns(this, tick);
    updateBeatBacks(this, tick);
  }

  /** Pawns that came together act together. */
  UpdateGroups(): void {}

  override UpdateHeros(tick: number): void {
    super.UpdateHeros(tick);
    for (const hero of this.heros.values()) {
      hero.nearPawn = undefined;
      hero.nearPawnDis2 = 999999;
    }
  }

  CheckBattleEnd(): boolean {
    const cleared = !this.pawns.size && !this.buildings.size && !this.spawnPawnInfo.size;
    return this.isSurrender || cleared || !this.heros.size || this.battleTime < this.tick;
  }

  CheckBattleWinner(): boolean {
    return !this.isSurrender && this.heros.size > 0 && this.battleTime >= this.tick;
  }

  override UpdateBunker(tick: number): void {
    updateCrush(this, tick);
  }

  /** Whether a cell belongs to the castle, which no pawn enters. */
  isWall(x: number, y: number): boolean {
    const walls = BattleConst.Unreachables[this.bunkerArtIndex1 as 1 | 2 | 3];
    return walls[x - this.herosOffset[0]]?.[y - this.herosOffset[1]] === 1;
  }

  CannonFindAutoTarget(): BattleAgent | undefined {
    return findAutoTarget(this);
  }

  /** Whether the main gun may aim there by itself. */
  CheckAutoTargetArea(agent: BattleAgent): boolean {
    return inBattleArea(agent);
  }
}
