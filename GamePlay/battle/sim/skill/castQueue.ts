import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { type BattleSkill, BattleSkillCast, type TriggerOther } from "./types";

export function addCastHeroSkill(
  logic: BattleLogic_Skill,
  skill: BattleSkill,
  other: TriggerOther | undefined,
  attackTick: number,
  param: unknown,
  param2: number | undefined,
  dfId: number,
): BattleSkillCast {
  const calculTime = attackTick + (skill.D.de1 ?? 0);
  const cast = new BattleSkillCast(logic.castSkillID++, skill, other, attackTick, calculTime, param, param2, dfId);
  logic.castSkills.set(cast.castId, cast);
  return cast;
}

/** Drops every pending cast of a skill. */
export function removeCasts(logic: BattleLogic_Skill, skill: BattleSkill): void {
  for (const cast of logic.castSkills.values()) if (cast.skill === skill) logic.castSkills.delete(cast.castId);
}
