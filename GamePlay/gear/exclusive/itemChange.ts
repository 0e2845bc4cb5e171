// What has just become of a hero's own item.

import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { written } from "#uikit/numbers";
import { attributeGain } from "../../heroes/attributeText";
import { type Change, change, type StageChange } from "../../heroes/stages/stageChange";

/**
 * Each pair joins a column of heroExclusiveUp with the attribute whose name is shown for it.
 */
const basic = [
  ["atk", attr.atk],
  ["hp", attr.hp],
  ["def", attr.def],
] as const;
/**
 * Table values are in thousandths: 125 is divided by 10 and written as 12.5 percent.
 */
const percent = (perMille: number): string => `+${written(perMille / 10)}%`;
const ASLEEP = "Zzz";

/**
 * Compares the row of the hero's present level with the row before it, so the model must already
 * hold the new level. At level 5 these are begin + 5 and begin + 4. Level 0 means just woken:
 * there is no earlier row, and gains and stars count from 0.
 */
export function itemChange(heroId: number): StageChange {
  const row = tab.heroExclusive[heroId]!;
  const { exclusiveWeaponLevel: level } = getModel("HeroesModel").getDataById(heroId)!;
  const now = tab.heroExclusiveUp[row.begin + level]!;
  const before = level ? tab.heroExclusiveUp[row.begin + level - 1]! : undefined;
  // Basic values that are empty or unchanged are left out. Those in sA are paired by position, so
  // neighbouring rows need the same attributes in the same order.
  const changes: Change[] = [
    ...basic
      .filter(([key]) => now[key] && now[key] !== before?.[key])
      .map(([key, attribute]) => change(tab.attrDes[attribute]!.name, percent(before?.[key] ?? 0), percent(now[key]))),
    ...now.sA.map(([attribute, value]: AttrValue, i) =>
      change(
        tab.attrDes[attribute]!.name,
        attributeGain(attribute, before?.sA[i]?.[1] ?? 0),
        attributeGain(attribute, value),
      ),
    ),
  ];
  // A row may name a skill learned earlier, so it counts as a gift just on waking or at a level
  // listed in sul.
  const learned = !level || row.sul.includes(level) ? now.skill : undefined;
  const skill = tab.skillBase[learned ?? 0];
  return {
    from: level ? `+${level - 1}` : ASLEEP,
    to: level ? `+${level}` : Lang("EXCLUSIVE_AWAKE"),
    cost: 0,
    stars: [before?.star ?? 0, now.star],
    changes,
    gift: skill && { text: I18N(skill.name), skillId: learned, words: I18N(skill.text) },
  };
}
