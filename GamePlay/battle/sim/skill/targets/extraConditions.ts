import type { SkillHero } from "#content/tables/skills/skillHero";
import { BattleAgent } from "../../types";
import { tagById } from "../buffs/tags";
import type { TriggerOther } from "../types";

/** Whether an agent holds a buff of one of these rows (1), kinds (2) or categories (3). */
function holds(agent: BattleAgent, [, by, values]: NonNullable<SkillHero["li"]>): boolean {
  if (agent.buffs && by <= 3)
    for (const { D } of agent.buffs.values()) if (values.includes(tagById(D, by)!)) return true;
  return false;
}

/** What a skill asks for besides its trigger's condition: buffs of 1 the caster, 2 the target. */
export const extraConditions: {
  [who: number]: (li: NonNullable<SkillHero["li"]>, caster: BattleAgent, target: TriggerOther | undefined) => boolean;
} = {
  1: (li, caster) => holds(caster, li),
  2: (li, _caster, target) => target instanceof BattleAgent && holds(target, li),
};
