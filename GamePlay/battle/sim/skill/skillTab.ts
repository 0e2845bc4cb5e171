/*
 * Sorts skills into sets by the first entry of their condition, so that those of one code can be
 * found without a search through all.
 */
import type { BattleAgent } from "../types";
import type { BattleSkill, SkillTab } from "./types";

/** What an agent uses its skills by. */
export interface AgentSkills {
  skills: Map<number, BattleSkill>;
  skillTab: SkillTab;
}

export function fileSkill(table: SkillTab, skill: BattleSkill): void {
  const code = skill.D.cond[0];
  (table[code] ??= new Set()).add(skill);
}

export function unfileSkill(table: SkillTab, skill: BattleSkill): void {
  const code = skill.D.cond[0];
  const listed = table[code];
  // An emptied set gives way to undefined, and `fileSkill` makes a new one when needed.
  if (listed?.delete(skill) && !listed.size) table[code] = undefined;
}

/** Gives an agent further skills. */
export function addSkills(agent: BattleAgent, added: AgentSkills): void {
  for (const skill of added.skills.values()) {
    agent.skills.set(skill.id, skill);
    fileSkill(agent.skillTab, skill);
  }
}
