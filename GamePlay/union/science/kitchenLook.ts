// What the test kitchen's screens show alike.
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { SkillUtils } from "../../heroes/skills/SkillUtils";

/**
 * Attributes with a picture of their own; gainIcon gives the power icon to the rest.
 */
const icons: { [attribute: number]: string } = {
  [attr.hp]: "tex/ui/icon/heart",
  [attr.atk]: "tex/ui/icon/fight",
  [attr.def]: "tex/ui/icon/shield",
  [attr.dodge]: "tex/ui/icon/speed",
  [attr.crit]: "tex/ui/icon/fire",
};
export const gainIcon = (attribute: number): string => icons[attribute] ?? "tex/ui/icon/power";
/**
 * The job must have an entry in classTypes, which holds the key of the text and not the text
 * itself.
 */
export const jobName = (job: number): string => Lang(HeroesUtils.classTypes[job]!);

export const skillIcon = (skill: number): string => `tex/ui/iconSkill/${skill}`;
/**
 * The skill needs a row in skillBase: an id without one throws here, whereas skillIcon just builds
 * a path.
 */
export const skillName = (skill: number): string => Lang(tab.skillBase[skill]!.name);
/**
 * The level goes in as inUlevel, so one text per skill can serve its different levels.
 */
export const skillText = (skill: number, level: number): string =>
  SkillUtils.handleComSkillDesc(Lang(tab.skillBase[skill]!.text), { inUlevel: level });
