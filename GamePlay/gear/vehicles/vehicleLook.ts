// How vehicles look, and what there is to say about them, on all their screens.
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import type { BookItem } from "#proto/gen/messages";
import type { IconData } from "#uikit/icons/IconData";
import { written } from "#uikit/numbers";
import { attributeGain } from "../../heroes/attributeText";
import { SkillUtils } from "../../heroes/skills/SkillUtils";
import { skillNumbers } from "../../heroes/skills/skillNumbers";
import { type Bonus, type Grown, kindOf, levelBonuses, skillAt, starBonuses } from "./vehicleRules";

/** In full size. */
export const ridePicture = (id: number): string => `tex/ride/${kindOf(id).icon}`;
export const rideName = (id: number): string => Lang(kindOf(id).name);
export const nameStyle = (id: number) => `q${kindOf(id).color as 3}` as const;

/** As cells and lists of items know it. */
export const asIcon = ({ heroId, ...vehicle }: BookItem & { heroId?: number | null }): IconData & BookItem => ({
  ...vehicle,
  itemId: vehicle.id,
  heroId: heroId ?? undefined,
  notShowCount: vehicle.count === 1,
});
/** The vehicle alone: how many there are does not matter. */
export const single = (vehicle: BookItem & { heroId?: number | null }): IconData => ({
  ...asIcon(vehicle),
  notShowCount: true,
  notShowHeroIcon: true,
});

/** Attack and hit points, of which vehicles add a share. */
const shares = new Set<number>([attr.atk, attr.hp]);
export const bonusGain = ([attribute, value]: Bonus): string =>
  shares.has(attribute) ? `+${written(value / 10)}%` : attributeGain(attribute, value);
export const bonusName = ([attribute]: Bonus): string => Lang(tab.attrDes[attribute]!.name);
/** The first of what it adds, by stars and levels together. */
export function summary(vehicle: Grown): string {
  const [first] = starBonuses(vehicle.id, vehicle.star);
  if (!first) return "";
  const [attribute, byStars] = first;
  const byLevels = levelBonuses(vehicle).find(([same]) => same === attribute)?.[1] ?? 0;
  return `${bonusName(first)} ${bonusGain([attribute, byStars + byLevels])}`;
}

/** What its skill does at a star, with the numbers of that star; nothing while it has none. */
export function skillWords(id: number, star: number): string {
  const skill = skillAt({ id, star });
  if (!skill) return "";
  const text = SkillUtils.handleComSkillDesc(Lang(tab.skillBase[skill]!.text), { inUlevel: star });
  const numbers = skillNumbers(skill, star).join(" · ");
  return numbers ? `${text}\n<color=%3>${numbers}</color>` : text;
}
/** The same, or from which star on it has one. */
export function skillOrPromise(id: number, star: number): string {
  const first = kindOf(id).effect.findIndex((skill) => skill) + 1;
  return (
    skillWords(id, star) || (first > star ? format(I18N("{0}星时学会一招"), first) : I18N("它没什么绝招，但是很努力"))
  );
}
export const skillName = (id: number, star: number): string =>
  I18N(tab.skillBase[skillAt({ id, star })]?.name ?? "被动技能");
