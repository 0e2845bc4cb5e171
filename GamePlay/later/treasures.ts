import { tab } from "#content/tab";
import type { ServerFighterInfo } from "../battle/fighters/server";

/** Treasures, their suits and the skills that suits give. */
export const treasures = {
  owned: (): ServerFighterInfo["treasure"] => undefined,
  power: (_job?: number): number => 0,
  skillPower: (_skill: number): number => 0,
  /** Rows of treasureSkill that can be put into a formation: so far those that need no treasures. */
  usableSkills: (): number[] =>
    Object.keys(tab.treasureSkill)
      .map(Number)
      .filter((id) => tab.treasureSkill[id]!.type === 1),
  /** Whether the album has reached a level. */
  checkSkillUnlock: (_level: number): boolean => false,
};
