import { tab } from "#content/tab";

/** Treasures, their suits and the skills that suits give. */
export const treasures = {
  /** Rows of treasureSkill that can be put into a formation: so far those that need no treasures. */
  usableSkills: (): number[] =>
    Object.keys(tab.treasureSkill)
      .map(Number)
      .filter((id) => tab.treasureSkill[id]!.type === 1),
  /** Fragments that it takes to own a treasure, or for its next star; nothing at the last. */
  chipsNeeded: (_treasure: number): number | undefined => undefined,
  /** Whether the album has reached a level. */
  checkSkillUnlock: (_level: number): boolean => false,
};
