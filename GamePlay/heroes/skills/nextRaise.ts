/*
 * Finds the next improvement by trying the stars above the present one in turn.
 */
import { topStar } from "../rules/growthRules";
import { heroSkills, type Slot } from "../rules/heroSkills";

export interface Raise {
  star: number;
  level: number;
  skillId: number;
}

/** The next star that makes the skill of a slot better. */
export function nextRaise(heroId: number, star: number, slot: Slot): Raise | undefined {
  // Stage 0 will do: it affects just `lock`, which is not read here.
  const now = heroSkills(heroId, star, 0)[slot];
  for (let s = star + 1; now && s <= topStar(); s++) {
    const { level, skillId } = heroSkills(heroId, s, 0)[slot]!;
    // Another skill counts even at a lower level.
    if (level > now.level || skillId !== now.skillId) return { star: s, level, skillId };
  }
  return undefined;
}
