// What the skills of suits do, in words: of those that are always in effect as of those that are cast.
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { SkillUtils } from "../../heroes/skills/SkillUtils";
import { skillNumbers } from "../../heroes/skills/skillNumbers";

/** At a star of the suit; an incomplete one shows its first. */
export const skillAt = (suit: number, star: number): readonly [kind: 1 | 2, skill: number] =>
  tab.treasureSkill[tab.treasureSuit[suit]!.skillIndex]!.skill[Math.max(star, 1) - 1]!;

export const suitSkillName = (suit: number): string => {
  const [kind, id] = skillAt(suit, 1);
  return Lang((kind === 1 ? tab.skillBase : tab.skillPlayer)[id]!.name);
};
export const suitSkillIcon = (suit: number): string => `tex/ui/iconSkill/${skillAt(suit, 1)[1]}`;

/** With the numbers of that star. */
export function suitSkillText(suit: number, star: number): string {
  const [kind, id] = skillAt(suit, star);
  const skillLevel = Math.max(star, 1);
  if (kind === 2) return SkillUtils.getSkillPlayerDesc(id, { skillLevel });
  const text = SkillUtils.handleComSkillDesc(Lang(tab.skillBase[id]!.text), { inUlevel: skillLevel });
  const numbers = skillNumbers(id, skillLevel).join(" · ");
  return numbers ? `${text}\n<color=%3>${numbers}</color>` : text;
}
/** In a line, where its name stands beside it: only the numbers, if there are any. */
export function suitSkillLine(suit: number, star: number): string {
  const [kind, id] = skillAt(suit, star);
  const numbers = kind === 1 ? skillNumbers(id, Math.max(star, 1)).join(" · ") : "";
  return numbers || suitSkillText(suit, star);
}
/** Of one among many levels. Some skills only hit harder. */
export function suitSkillStep(suit: number, star: number): string {
  const line = suitSkillLine(suit, star);
  return star > 1 && line === suitSkillLine(suit, 1) ? Lang("TREASURE_STRONGER") : line;
}
