// What every death does. Skills hear of it first; then the agent leaves the field, but stays in `agents`.
import { BattleAgent, type BattleKiller } from "../../sim/BattleAgent";
import { BattleMotion } from "../../sim/enums";
import type { BattleLayout } from "./BattleLayout";

export function heroDies(logic: BattleLayout, hero: BattleAgent, killer: BattleKiller | undefined): void {
  logic.invokeSkill(17, hero, asAgent(killer));
  logic.invokeSkill(22, undefined, hero, -1);
  logic.invokeSkill(26, undefined, hero, -1);
  leave(logic, hero, killer);
  logic.herosOf(hero.camp).delete(hero.id);
  logic.agentsCamp[hero.camp]!.delete(hero.id);
  logic.summonAgents[hero.camp]!.delete(hero.id);
  (hero.camp === 1 ? logic.deadHeros : logic.deadEnemyHeros).set(hero.id, hero);
}

/** Whether a dead pawn also leaves agentsCamp or summonAgents differs from field to field. */
export function pawnDies(logic: BattleLayout, pawn: BattleAgent, killer: BattleKiller | undefined): void {
  logic.invokeSkill(17, pawn, asAgent(killer));
  logic.invokeSkill(22, undefined, pawn, -1);
  pawn.hp = 0;
  leave(logic, pawn, killer);
  logic.pawns.delete(pawn.id);
}

export function leave(logic: BattleLayout, agent: BattleAgent, killer: BattleKiller | undefined): void {
  logic.ChangeMotion(agent, BattleMotion.Die);
  agent.killer = killer;
  logic.ClearBuffs(agent);
  logic.collisions?.delete(agent.id);
  logic.leaveCell(agent, agent.x | 0, agent.y | 0);
}

const asAgent = (killer: BattleKiller | undefined) => (killer instanceof BattleAgent ? killer : undefined);
