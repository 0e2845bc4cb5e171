import type { BattleAgent, BattleKiller } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleAgentType } from "../../sim/enums";
import { aimPawns } from "../common/attacks";
import { BattleLayout } from "../common/BattleLayout";
import { updateBeatBacks } from "../common/beatBack";
import { heroDies, pawnDies } from "../common/deaths";
import { endLifeTimes } from "../common/upkeep";
import { attackWithPawns, movePawns } from "./pawns";
import { findCannonTarget, findHero, findPawn } from "./targets";

/** Defenders stand still near the bottom; pawns come down on them. The ground does not scroll. */
export abstract class Fixed_Bottom extends BattleLayout {
  /** Pawns by row of cells, so that searches pass over empty rows. */
  readonly logicCellYCount = new Int32Array(BattleConst.SceneHeight);
  /** Heroes of the line-up by column of cells. */
  readonly selfRowAgents = Array.from({ length: BattleConst.SceneWidth }, () => new Map<number, BattleAgent>());
  /** Defenders left of the line-up, the main gun included. */
  heroRangeCount = 0;

  override Clear(): void {
    super.Clear();
    this.logicCellYCount.fill(0);
    for (const column of this.selfRowAgents) column.clear();
    this.heroRangeCount = 0;
  }

  override AddPawn(pawn: BattleAgent): void {
    super.AddPawn(pawn);
    this.logicCellYCount[pawn.y | 0]!++;
  }

  override ChangeCell(agent: BattleAgent, oldX: number, oldY: number, newX: number, newY: number): void {
    super.ChangeCell(agent, oldX, oldY, newX, newY);
    if (agent.type !== BattleAgentType.Pawn) return;
    this.logicCellYCount[oldY]!--;
    this.logicCellYCount[newY]!++;
  }

  override UpdatePawns(tick: number): void {
    endLifeTimes(this, this.pawns, tick);
    this.MoveAndFight(tick);
  }

  MoveAndFight(tick: number): void {
    aimPawns(this);
    this.UpdatePawns_Attack(tick);
    movePawns(this, tick);
    updateBeatBacks(this, tick);
  }

  UpdatePawns_Attack(tick: number): void {
    attackWithPawns(this, tick);
  }

  override PawnFindTarget(pawn: BattleAgent): BattleAgent | undefined {
    return findHero(this, pawn);
  }

  HeroFindTarget(hero: BattleAgent): BattleAgent | undefined {
    return findPawn(this, hero);
  }

  CannonFindAutoTarget(): BattleAgent | undefined {
    return findCannonTarget(this);
  }

  OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void {
    if (agent.type === BattleAgentType.Hero) {
      heroDies(this, agent, killer);
      // A skill may have moved the hero out of its column.
      for (const column of this.selfRowAgents) column.delete(agent.id);
      if (!agent.summonType) this.heroRangeCount--;
      return;
    }
    pawnDies(this, agent, killer);
    this.logicCellYCount[agent.y | 0]!--;
    this.summonAgents[agent.camp]!.delete(agent.id);
  }
}
