import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Creater } from "../BattleLogic_Creater";

/** Puts an agent into the cell it stands in. */
export function enter(logic: BattleLogic_Creater, agent: BattleAgent): void {
  logic.enterCell(agent, agent.x | 0, agent.y | 0);
  logic.agentsDirty = true;
}

/** Makes an agent known to the battle and to those who look for targets. */
export function file(logic: BattleLogic_Creater, agent: BattleAgent): void {
  logic.agents.set(agent.id, agent);
  logic.agentsCamp[agent.camp]!.set(agent.id, agent);
}
