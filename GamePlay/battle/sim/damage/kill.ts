/*
 * Empties an agent's hit points without asking shields, immunity or dodging, and runs no death
 * skills itself. The counters get the hit points it really had, not the number shown; false means
 * it was already down.
 */
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import type { BattleDamageEffType } from "../enums";
import { addAgentHurt } from "./counters";

/** Takes all hit points at once and shows `shown` for it. */
export function killOutright(
  logic: BattleLogic_Calculation,
  agent: BattleAgent,
  shown: number,
  font: number,
  effect: BattleDamageEffType,
  D?: object,
): boolean {
  const { hp } = agent;
  if (hp <= 0) return false;
  logic.pawnHp -= hp;
  agent.hp = 0;
  addAgentHurt(logic, agent, hp);
  agent.hurtTick = logic.tick;
  logic.showHp(agent);
  logic.addDamageRow(agent, shown, font, effect, D);
  return true;
}
