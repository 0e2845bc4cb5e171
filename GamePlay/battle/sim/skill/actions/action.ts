import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { type BattlePlayerSkill, BattleSkill, type BattleSkillCast, type Strike } from "../types";

/** What a skill does once its cast takes effect, with what it needs at other moments. */
export interface SkillAction {
  /** The skill's record was made. */
  init?(skill: BattleSkill): void;
  /** A cast strikes. */
  setUp?(logic: BattleLogic_Skill, cast: BattleSkillCast): void;
  /** It takes effect on its targets. Player skills act too; they have a camp and no owner. */
  act?(logic: BattleLogic_Skill, on: Strike, skill: BattleSkill | BattlePlayerSkill, camp?: number): void;
  /** It has no targets. */
  fail?(logic: BattleLogic_Skill, cast: BattleSkillCast): void;
  /** Around each hit of its damage, on dead targets too. */
  beforeHit?(logic: BattleLogic_Skill, cast: BattleSkillCast, target: BattleAgent): void;
  afterHit?(logic: BattleLogic_Skill, cast: BattleSkillCast, target: BattleAgent, killed: boolean, last: boolean): void;
}

/** An action that only an agent's skill can do. */
export function ofAgent(
  act: (logic: BattleLogic_Skill, cast: BattleSkillCast, skill: BattleSkill) => void,
): SkillAction {
  return {
    act(logic, on, skill) {
      if (skill instanceof BattleSkill) act(logic, on as BattleSkillCast, skill);
    },
  };
}

/** An action on each target by itself. */
export function onEach(
  act: (logic: BattleLogic_Skill, target: BattleAgent, skill: BattleSkill | BattlePlayerSkill) => void,
): SkillAction {
  return {
    act(logic, on, skill) {
      for (const target of on.targets) act(logic, target, skill);
    },
  };
}

export const ownerOf = (skill: BattleSkill | BattlePlayerSkill): BattleAgent | undefined =>
  skill instanceof BattleSkill ? skill.owner : undefined;

/** [base, step] at a level that counts from 1. */
export const perLevel = (base: number, step: number | undefined, lv: number): number => base + (step ?? 0) * (lv - 1);
