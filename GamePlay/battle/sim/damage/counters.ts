import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { BattleSummonType } from "../enums";
import type { BattleCaster } from "../skill/types";

type Counter = "damageCount" | "hurtCount" | "healCount";

/** Summons pass their credit on, at most this often. */
const MAX_LINKS = 6;

function credit(logic: BattleLogic_Calculation, agent: BattleAgent, counter: Counter, amount: number): void {
  let to = agent;
  for (let links = 0; to.summonerId !== undefined; links++) {
    if (links === MAX_LINKS) return;
    if (to.summonType === BattleSummonType.PlayerSkill) {
      const skill = logic.playerSkills[to.camp as 1 | 2][to.summonerId];
      if (skill) skill[counter] += amount;
      return;
    }
    const summoner = logic.agents.get(to.summonerId);
    if (!summoner) return;
    to = summoner;
  }
  to[counter] += amount;
}

/** Damage to one's own side and to units that do not count is not credited. */
export function addAgentDamage(
  logic: BattleLogic_Calculation,
  agent: BattleAgent,
  amount: number,
  target: BattleAgent,
): void {
  if (!target.ignoreCount && target.camp !== agent.camp) credit(logic, agent, "damageCount", amount);
}

export function addAgentHurt(
  logic: BattleLogic_Calculation,
  agent: BattleAgent,
  amount: number,
  other?: BattleAgent,
): void {
  if (other?.camp !== agent.camp) credit(logic, agent, "hurtCount", amount);
}

export function addAgentHeal(logic: BattleLogic_Calculation, healer: BattleCaster, amount: number): void {
  if (!healer.isPlayer) credit(logic, healer, "healCount", amount);
  else if (healer.skillInfo) healer.skillInfo.healCount += amount;
}

/** Summons keep the shields they give to themselves. */
export function addAgentShield(giver: BattleCaster | undefined, amount: number): void {
  if (!giver) return;
  if (!giver.isPlayer) {
    if (giver.summonerId === undefined) giver.shieldCount += amount;
  } else if (giver.skillInfo && "shieldCount" in giver.skillInfo) giver.skillInfo.shieldCount += amount;
}
