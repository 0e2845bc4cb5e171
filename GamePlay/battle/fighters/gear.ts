/*
 * Turns what a hero carries into flat attributes, per mille bonuses and extra skills, in the
 * shapes that generateHeroInfo joins into a fighter. The vehicle, own item and awakening must be
 * worked out first, because their addPro goes into the bonuses that getEquipInfo multiplies each
 * piece by. Those three getters start from a result of zeros and return it unchanged when the hero
 * lacks the thing.
 */
import { tab } from "#content/tab";
import { BattleAttr } from "../sim/enums";
import { type Attrs, addValues, newAttrs, type PerMille } from "./attrs";
import type { FighterBonuses } from "./bonuses";
import { heroFactors } from "./getBaseAttr";
import { getAttrAddPro, heroRow } from "./growth";
import type { Equip, ServerHero, Vehicle } from "./server";
import type { ExtraSkill } from "./skillLists";

export interface EquipInfo {
  /** Attributes of all pieces, and of each. */
  weaponAttr: Attrs;
  /**
   * In the order of the pieces given, each with one slot filled; together they add up to
   * weaponAttr.
   */
  weaponSingle: Attrs[];
  /** Bonus of the set: attack, defence, hit points, power. */
  equipAddPro: number[];
}

/** Equipment grows by what makes its hero stronger. */
export function getEquipInfo(
  hero: { id: number; equips?: readonly Equip[] },
  { stage, star, lairdStage }: { stage?: number; star?: number; lairdStage?: number },
  bonuses: FighterBonuses = {},
): EquipInfo {
  const equips = hero.equips ?? [];
  // Needed before the loop: the set bonus is itself a term in each piece's factor, and the spread
  // below puts it over any equipAddPro in bonuses.
  const equipAddPro = getEquipAttrAddPro(equips);
  const row = heroRow(hero.id);
  const weaponAttr = newAttrs();
  const weaponSingle = equips.map(({ id, level, quality }) => {
    const piece = tab.weapon[id]!;
    const attribute = piece.attrT === 1 ? 0 : 2;
    // Extras begin at quality 2, which reads attrE[0]; lower qualities get none.
    const extra = quality >= 2 ? (piece.attrE[quality - 2] ?? 0) : 0;
    const [, byLord, , byStar] = getAttrAddPro(attribute, hero.id, stage, star, lairdStage);
    const [systems, growth] = heroFactors(attribute, row, byLord, byStar, { ...bonuses, equipAddPro });
    // With attrN 100, attrG 10, level 5 and extra 20 the piece is worth 160; systems 1.2 and
    // growth 1.1 make it 211.2.
    const value = (piece.attrN + (level - 1) * piece.attrG + extra) * systems * growth;
    const slot = piece.attrT === 1 ? BattleAttr._atk_ : BattleAttr._hp_;
    weaponAttr[slot]! += value;
    const single = newAttrs();
    single[slot] = value;
    return single;
  });
  return { weaponAttr, weaponSingle, equipAddPro };
}

/** Records know what the pieces of a seat are worth; which they are follows from the hero, by position. */
export function ownPieces(heroId: number, equips: readonly Equip[]): Equip[] {
  // A piece beyond the end of the row's weapon list keeps the id it came with.
  const { weapon = [] } = heroRow(heroId);
  return equips.map((piece, i) => ({ ...piece, id: weapon[i] ?? piece.id }));
}

/** The set is worth what its worst piece is. */
export function getEquipAttrAddPro(equips: readonly Equip[]): number[] {
  // Qualities 4, 4, 3, 5 look for the row with lv 3. Without pieces the minimum is Infinity, which
  // matches no row, so the bonus is zeros.
  const quality = Math.min(...equips.map((piece) => piece.quality));
  const set = Object.values(tab.weaponM).find((row) => row!.lv === quality);
  return set ? [set.ac, set.dc, set.hc, set.sc] : [0, 0, 0, 0];
}

export interface BookInfo {
  attr: Attrs;
  skill: ExtraSkill[];
  addPro: PerMille;
}

/** The vehicle. */
export function getBookInfo(vehicle: Vehicle | undefined): BookInfo {
  const info: BookInfo = { attr: newAttrs(), skill: [], addPro: [0, 0, 0] };
  if (!vehicle) return info;
  const { star, level } = vehicle;
  const row = tab.weaponY[vehicle.id]!;
  row.attr.forEach((attribute, i) => {
    // row.attr[i] names the slot and attrN[star - 1][i] the amount, so star 1 reads the first
    // list.
    info.attr[attribute]! += row.attrN[star - 1]?.[i] ?? 0;
  });
  info.addPro = [row.atkUp?.[star - 1] ?? 0, 0, row.hpUp?.[star - 1] ?? 0];
  // Quality 3, lx 2 and level 15 give key 32015. Without such a row only the star's part counts.
  const up = tab.weaponYUp[row.qu * 10000 + row.lx * 1000 + level];
  if (up) {
    addValues(info.attr, up.prop ?? []);
    // lx 1 raises attack only, lx 2 hit points only, and other values raise both.
    if (row.lx !== 2) info.addPro[0] += up.att;
    if (row.lx !== 1) info.addPro[2] += up.att;
  }
  const skill = row.effect[star - 1];
  // The star serves as the skill's level.
  if (skill) info.skill.push([skill, star, undefined, 4]);
  return info;
}

export interface ExclusiveInfo {
  attr: Attrs;
  skills: ExtraSkill[];
  addPro: PerMille;
}

/** The hero's own item. */
export function getExclusiveInfo(
  hero: Pick<ServerHero, "id" | "isActiveExclusiveWeapon" | "exclusiveWeaponLevel">,
  level = hero.exclusiveWeaponLevel ?? 0,
): ExclusiveInfo {
  const info: ExclusiveInfo = { attr: newAttrs(), skills: [], addPro: [0, 0, 0] };
  if (!hero.isActiveExclusiveWeapon) return info;
  // Hero 12 at level 3 reads row 1203. An active item must have a row even at level 0.
  const row = tab.heroExclusiveUp[hero.id * 100 + level]!;
  info.addPro = [row.atk, row.def, row.hp];
  addValues(info.attr, row.sA);
  if (row.skill) info.skills.push([row.skill, 1, undefined, 8]);
  return info;
}

export interface HeroHangInfo {
  attr: Attrs;
  addPro: PerMille;
  /** Levels added to the hero's skills. */
  addSkillLevel: number;
}

/** Awakening. */
export function getHeroHangInfo(hero: Pick<ServerHero, "id" | "HeroAwakenId" | "HeroAwakenProgress">): HeroHangInfo {
  const info: HeroHangInfo = { attr: newAttrs(), addPro: [0, 0, 0], addSkillLevel: 0 };
  if (!hero.HeroAwakenId) return info;
  const row = tab.heroHang[hero.id * 100 + hero.HeroAwakenId]!;
  const progress = hero.HeroAwakenProgress ?? 0;
  // The first part repeats with progress and the second counts once: atk 5, progress 4 and aA 20
  // give 40.
  info.addPro = [row.atk * progress + row.aA, 0, row.hp * progress + row.hA];
  addValues(info.attr, row.sA, progress);
  addValues(info.attr, row.sAA);
  info.addSkillLevel = (row.skill ?? 0) + (row.skillA ?? 0);
  return info;
}
