import type { BattleAgent } from "../../sim/BattleAgent";
import type { BattleLayout } from "./BattleLayout";

/** Summons die when their time is over. */
export function endLifeTimes(logic: BattleLayout, agents: ReadonlyMap<number, BattleAgent>, tick: number): void {
  for (const agent of agents.values())
    if (agent.summonLife !== undefined && agent.summonLife <= tick) {
      agent.hp = 0;
      logic.OnRoleDie(agent);
    }
}

/** Heroes whom a skill moved stand by themselves again. */
export function endForcedMoves(heros: ReadonlyMap<number, BattleAgent>, tick: number): void {
  for (const hero of heros.values())
    if (hero.forceMoveTick !== undefined && hero.forceMoveTick <= tick) hero.forceMoveTick = undefined;
}
