/*
 * Builds a player's side for battle from the server's record. Bonuses that the whole side shares
 * are worked out once, then the main gun is made, then each occupied seat gets its gear,
 * attributes and skills. The list of side skills is shared and used up as heroes are built, so the
 * order of seats affects the result. Attribute skills that act on a whole side are collected
 * beside the fighter, the other side's included.
 */
import type { BattleMode } from "../sim/enums";
import type { FighterCannonInfo, FighterInfo, SkillEntry } from "../sim/types";
import { type Attrs, getExtendAttr } from "./attrs";
import type { FighterBonuses } from "./bonuses";
import { countCampAddMap, getArmsInfo } from "./camps";
import * as collections from "./collections";
import { getBookInfo, getEquipInfo, getExclusiveInfo, getHeroHangInfo, ownPieces } from "./gear";
import { heroRow } from "./growth";
import type { ServerFighterInfo } from "./server";
import { getAddSkillEx, getExtendSkill } from "./skillLists";
import { addBufferAttr, getGuildTechInfo, getUnionBossInfo } from "./union";

/** Attribute skills that a side's heroes bring for all: for the own side, for the other. */
export type CampSkills = [SkillEntry[], SkillEntry[]];
export interface Side {
  fighter: FighterInfo;
  campSkills: CampSkills;
}

/**
 * A missing source still gives a usable fighter with empty lists. The skills array is the source's
 * own, not a copy, so changing it changes the record too.
 */
export const copied = (source: ServerFighterInfo | undefined): FighterInfo => ({
  hero: [],
  skills: source?.skill ?? [],
  addPlayerSkills: [],
  name: source?.name,
  id: source?.id,
  avatarInfo: source?.avatarInfo,
  ftPower: source?.ftPower,
  buffer: source?.buffers,
  guildBossDhp: source?.guildBossDhp,
  // Messages say 0 for what they leave out.
  guildBossUpHp: source?.guildBossUpHp || undefined,
});

/** A player's side, or one described like a player's. */
export function generateHeroInfo(
  source: ServerFighterInfo,
  campCounts: readonly number[],
  battle: { mode: BattleMode; stageID?: number; campAddCount: number },
): Side {
  const fighter = copied(source);
  const campSkills: CampSkills = [[], []];
  const camps = countCampAddMap(campCounts, battle.campAddCount);
  const guidBookInfo = collections.getGuidBookInfo(source.guidBook);
  const treasureInfo = collections.getTreasureInfo(source.treasure, undefined, fighter.addPlayerSkills);
  const armsInfo = getArmsInfo(source.arms, source.army);
  const tech = getGuildTechInfo(source.guildTech);
  const boss = getUnionBossInfo(battle);
  const war = collections.getUnionGvgInfo(source.clashDispTimes);
  const skins = collections.getSkinAttr(source.skinIds);
  const miner = collections.getMinerInfo(source.mineScience);
  const vtuber = collections.getVtuberInfo(source.vtubers);
  // Made once for the side, not for each hero: the fifth number of an entry counts down with each
  // hero that takes it. A count of 2 serves two heroes; -1 never reaches 0 and serves all.
  const sideSkills = getAddSkillEx(source.skills, treasureInfo.skills, tech);
  const shared: FighterBonuses = {
    guidBookInfo,
    treasureInfo,
    minerAddPro: miner.addPro,
    vtuberAddPro: vtuber.addPro,
  };
  // The gun gets flat attributes from treasures and mine science only; the other sums below go to
  // heroes.
  fighter.cannon = generateLairdInfo(source, shared, getExtendAttr(treasureInfo.attr, miner.attr));

  // Whole-number keys are visited in ascending order, so skills with a limited count go to the
  // lowest seats first.
  for (const seat in source.hero) {
    const hero = source.hero[seat];
    // An empty seat must be skipped before getExtendSkill, or it would use up a share of the
    // side's skills.
    if (!hero) continue;
    const book = getBookInfo(hero.bookItem);
    const exclusiveInfo = getExclusiveInfo(hero);
    const heroHangInfo = getHeroHangInfo(hero);
    const bonuses: FighterBonuses = { ...shared, bookAddPro: book.addPro, armsInfo, exclusiveInfo, heroHangInfo };
    const growth = { stage: hero.stage, star: hero.star, lairdStage: source.laird?.stage ?? 0 };
    // Needs the finished bonuses, since they multiply every piece. ownPieces first swaps in the
    // ids that the hero's row names.
    const equip = getEquipInfo({ id: hero.id, equips: ownPieces(hero.id, hero.equips ?? []) }, growth, bonuses);
    const attrs = getExtendAttr(
      camps,
      equip.weaponAttr,
      book.attr,
      treasureInfo.attr,
      armsInfo.attr,
      war,
      exclusiveInfo.attr,
      heroHangInfo.attr,
      skins,
      miner.attr,
    );
    const skills = getExtendSkill(hero, book.skill, sideSkills, exclusiveInfo.skills, heroHangInfo.addSkillLevel);
    // The set bonus is added here because bonuses was built before it was known; getBaseAttr needs
    // it to multiply the hero's own attack and hit points.
    fighter.hero!.push({
      ...bonuses,
      ...growth,
      id: hero.id,
      gridId: Number(seat),
      level: hero.level,
      hp: hero.hp || 100,
      skinId: hero.skinId,
      awakenId: hero.HeroAwakenId,
      equipAddPro: equip.equipAddPro,
      addAttrInfo: addBufferAttr(attrs, source, hero, boss, tech),
      addBuff: source.buffers,
      addSkill: [skills.activeSkill, skills.attrSkills],
    });
    keep(campSkills, skills.campSkills);
  }
  return { fighter, campSkills };
}

/**
 * Appends to the lists of the first argument in place and leaves the second unchanged.
 */
export function keep(all: CampSkills, more: CampSkills): void {
  all[0].push(...more[0]);
  all[1].push(...more[1]);
}

/** The main gun in use: it has the lord's level and stage, and a star of its own. */
function generateLairdInfo(
  source: ServerFighterInfo,
  bonuses: FighterBonuses,
  attrs: Attrs,
): FighterCannonInfo | undefined {
  const id = source.mainGunId;
  if (!id) return undefined;
  // Without a lord the gun fights at level 1 and stage 0.
  const { level, stage = 0 } = source.laird ?? {};
  const star = source.guns?.[id]?.star ?? 0;
  const mainGunId = getMainGunId(id, star);
  // Given only a mainGunId, getExtendSkill reads the gun's fixed list at level 1 and takes active
  // skills alone, so attrSkills is empty here.
  const skills = getExtendSkill({ mainGunId });
  return {
    ...bonuses,
    ID: id,
    lv: level || 1,
    stage,
    lairdStage: stage,
    star,
    mainGunId,
    gunAddPro: collections.getGunStarAddPro(source.guns),
    addAttrInfo: addBufferAttr(attrs, source, { id }),
    addBuff: source.buffers,
    addSkill: [skills.activeSkill, skills.attrSkills],
  };
}

/** The mainGun row of a gun at a star, 0 for none. */
export function getMainGunId(gunId: number, star: number): number {
  // Takes the last tier whose star is reached, so tiers must be in ascending order. With tiers [0,
  // 101], [10, 102] and [20, 103], star 12 gives 102.
  const tiers = heroRow(gunId).mainGun ?? [];
  return tiers.filter(([from]) => from <= star).at(-1)?.[1] ?? 0;
}
