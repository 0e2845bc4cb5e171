/*
 * Makes skill records for an agent and takes them away again. Each skill is held in four places,
 * by id and by condition code, both for the whole battle and for its owner, and these must stay in
 * step. The owner's pair is only returned here; the caller has to attach it.
 */
import { tab } from "#content/tab";
import type { BattleAgent, SkillEntry } from "../types";
import { actions } from "./actions";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { removeCasts } from "./castQueue";
import { type AgentSkills, fileSkill, unfileSkill } from "./skillTab";
import { BattleSkill } from "./types";

export function initSkill(logic: BattleLogic_Skill, entries: Iterable<SkillEntry>, agent: BattleAgent): AgentSkills {
  const made: AgentSkills = { skills: new Map(), skillTab: [] };
  for (const entry of entries) {
    const D = tab.skillHero[entry[0]];
    if (!D) throw new Error(`skillHero has no row ${entry[0]}`);
    const skill = new BattleSkill(logic.skillID++, D, entry[1], agent);
    // Runs before the skill is entered anywhere, so `init` can't find it through the tables.
    actions[D.dk1!]?.init?.(skill);
    logic.skills.set(skill.id, skill);
    made.skills.set(skill.id, skill);
    fileSkill(logic.skillTab, skill);
    fileSkill(made.skillTab, skill);
  }
  return made;
}

/** The skills of a clone: new records of the same rows, without what happened to the old ones. */
export function cloneSkill(
  logic: BattleLogic_Skill,
  skills: Map<number, BattleSkill>,
  clone: BattleAgent,
  excluded: ReadonlySet<number>,
): AgentSkills {
  const entries: SkillEntry[] = [];
  // Only row and level are carried over, and the exclusion goes by row id, not by the skill's own
  // id.
  for (const { D, lv } of skills.values()) if (!excluded.has(D.id)) entries.push([D.id, lv]);
  return initSkill(logic, entries, clone);
}

/** Removes a skill whose time is over, and its casts with it. */
export function delectSkill(logic: BattleLogic_Skill, skill: BattleSkill): void {
  const { owner } = skill;
  logic.skills.delete(skill.id);
  owner.skills.delete(skill.id);
  unfileSkill(logic.skillTab, skill);
  unfileSkill(owner.skillTab, skill);
  removeCasts(logic, skill);
}
