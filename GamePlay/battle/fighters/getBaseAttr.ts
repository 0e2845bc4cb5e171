/*
 * Works out a fighter's attributes from its table row and the bonuses gathered for it. Attack and
 * hit points grow by level and stage and are then multiplied by two factors, while defence takes
 * neither. Star values, stage gifts, attribute skills and addAttrInfo are added afterwards, so no
 * factor enlarges them. Equipment uses heroFactors too, which keeps pieces and hero growing by the
 * same rules.
 */
import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import { BattleAttr } from "../sim/enums";
import type { SkillEntry } from "../sim/types";
import { type Attrs, addAttrs, newAttrs } from "./attrs";
import type { FighterBonuses } from "./bonuses";
import { columns, type Grown, getAttrAddPro, heroRow } from "./growth";

/** A hero's or main gun's own growth and what strengthens it. */
export interface Grower extends FighterBonuses {
  stage?: number;
  star?: number;
  /** The lord's stage. */
  lairdStage?: number;
  /** Added one by one. */
  addAttrInfo?: ArrayLike<number>;
}

/**
 * The attributes of a hero or main gun; `table` 0 is heroBase, 1 heroNpc, `level` counts from 0. Replays make them again,
 * so the order of every sum and product counts.
 */
export function getBaseAttr(
  heroId: number,
  table: number,
  level: number,
  grower: Grower = {},
  attrSkills: readonly SkillEntry[] = [],
): Attrs {
  const row = heroRow(heroId, table);
  const isGun = row.type === 2;
  const { stage = 0, star, lairdStage } = grower;
  const attrs = newAttrs();
  const grow = (attribute: Grown) => {
    const { base, level: growth } = columns[attribute];
    const terms = getAttrAddPro(attribute, heroId, stage, star, lairdStage, table);
    // The stage ratio enlarges only the growth by level: base 100, growth 10, level 4 and ratio
    // 500 give 100 + 40 * 1.5 = 160.
    return { terms, value: row[base] + level * row[growth] * (1 + terms[0] * 0.001) };
  };

  for (const [slot, attribute] of [
    [BattleAttr._atk_, 0],
    [BattleAttr._hp_, 2],
  ] as const) {
    const { terms, value } = grow(attribute);
    const [, byLord, stageValue, byStar, starValue] = terms;
    const [systems, growth] = (isGun ? gunFactors : heroFactors)(attribute, row, byLord, byStar, grower);
    // A value of 160 with stage value 40, factors 1.2 and 1.1 and star value 30 gives 264 + 30 =
    // 294.
    attrs[slot] = (value + stageValue) * systems * growth + starValue + (grower.guidBookInfo?.attr[attribute] ?? 0);
  }
  const { terms, value } = grow(1);
  const ownItem = isGun ? 0 : (grower.exclusiveInfo?.addPro[1] ?? 0);
  // The own item raises only the stage value: 50 with stage value 20 and 100 per mille gives 72.
  attrs[BattleAttr._def_] = value + terms[2] * (1 + ownItem * 0.001);

  addStageGifts(attrs, row, stage);
  // An entry listed twice adds twice, so the repeats that getAttrSkill makes stack. Base 10 and
  // step 5 at level 3 add 20.
  for (const [id, skillLevel] of attrSkills)
    for (const [attribute, base, step] of tab.skillAttr[id]!.tr ?? [])
      attrs[attribute]! += base + (skillLevel - 1) * step;
  return addAttrs(attrs, grower.addAttrInfo);
}

/** By what the systems, and by what star and awakening, multiply a hero's attack (0) or hit points (2). */
export function heroFactors(
  i: 0 | 2,
  row: HeroBase,
  byLord: number,
  byStar: number,
  bonuses: FighterBonuses,
): [systems: number, growth: number] {
  const arms = bonuses.armsInfo;
  // These ratios are per ten thousand, unlike the others: 500 here means 5 percent.
  const camps = arms ? arms.baseAddPro + (arms.campAddPro[row.lb2] ?? 0) + (arms.jobAddPro[row.lb1] ?? 0) : 0;
  // Bonuses add up before they multiply, so two of 100 per mille give 1.2, not 1.21.
  const systems =
    1 +
    (bonuses.bookAddPro?.[i] ?? 0) * 0.001 +
    byLord * 0.001 +
    (bonuses.guidBookInfo?.addPro[i] ?? 0) * 0.001 +
    (bonuses.equipAddPro?.[i] ?? 0) * 0.001 +
    camps * 0.0001 +
    (bonuses.treasureInfo?.addAttrPro[i] ?? 0) * 0.001 +
    (bonuses.exclusiveInfo?.addPro[i] ?? 0) * 0.001 +
    (bonuses.minerAddPro?.[i] ?? 0) * 0.001 +
    (bonuses.vtuberAddPro?.[i] ?? 0) * 0.001;
  return [systems, 1 + byStar * 0.001 + (bonuses.heroHangInfo?.addPro[i] ?? 0) * 0.001];
}

function gunFactors(
  i: 0 | 2,
  _row: HeroBase,
  byLord: number,
  byStar: number,
  bonuses: FighterBonuses,
): [systems: number, growth: number] {
  // Equipment, vehicle, camps and own item have no term here; the gun's own bonus is gunAddPro.
  const systems =
    1 +
    byLord * 0.001 +
    (bonuses.guidBookInfo?.addPro[i] ?? 0) * 0.001 +
    (bonuses.gunAddPro?.[i] ?? 0) * 0.001 +
    (bonuses.treasureInfo?.addAttrPro[i] ?? 0) * 0.001 +
    (bonuses.minerAddPro?.[i] ?? 0) * 0.001 +
    (bonuses.vtuberAddPro?.[i] ?? 0) * 0.001;
  return [systems, 1 + byStar * 0.001];
}

function addStageGifts(attrs: Attrs, row: HeroBase, stage: number): void {
  const column = row.type === 2 ? "c6" : (`c${row.lb1 as 1 | 2 | 3 | 4 | 5}` as const);
  for (let s = 1; s <= stage; s++) {
    // Gifts of kind 3 hold a slot and an amount, and those of all stages reached add up. Kind 1
    // opens skill slots, which getNpcSkills handles.
    const gift = tab.heroStage[s]?.[column];
    if (gift?.[0] === 3) attrs[gift[1]]! += gift[2];
  }
}
