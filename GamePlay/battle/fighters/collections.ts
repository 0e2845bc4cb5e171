/*
 * Turns what a player has collected into attribute sums and per-mille additions for fighters. The
 * functions don't depend on each other's results: each takes one part of the server's record,
 * looks up table rows by id, level or star, and adds them to a new, zeroed result. A part that is
 * absent therefore yields zeros instead of an error. In the per-mille triples only attack and hit
 * points are filled here, so defence stays 0. Treasures also yield skills, which are gathered
 * while their suits are counted.
 */
import type { AttrValue } from "#content/rows";
import { SPY_ATTRIBUTES } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { type Attrs, addAttrs, addValues, newAttrs, type PerMille } from "./attrs";
import { heroRow } from "./growth";
import type { ById, ServerFighterInfo, VtuberData } from "./server";

export interface GuidBookInfo {
  /** Added as they stand, and per mille. */
  attr: PerMille;
  addPro: PerMille;
}

/**
 * The flat part grows with experience: base plus experience times the rate of the level's row. A
 * book without a level reads row 0, and a `takenId` of 0 means no award.
 */
export function getGuidBookInfo(book: ServerFighterInfo["guidBook"]): GuidBookInfo {
  const level = book && tab.handbook[book.level ?? 0];
  const award = book?.takenId ? tab.handbookaward[book.takenId] : undefined;
  const exp = book?.exp ?? 0;
  return {
    attr: level ? [level.atkall + level.atkper * exp, 0, level.hpall + level.hpper * exp] : [0, 0, 0],
    addPro: award ? [award.atkprop, 0, award.hpprop] : [0, 0, 0],
  };
}

export interface TreasureInfo {
  attr: Attrs;
  addAttrPro: PerMille;
  /** Hero skills of complete suits. */
  skills: [id: number, level: number][];
  /**
   * The very array that the caller passed in, if it did, so several calls can add to one list.
   */
  playerSkills: [id: number, level: number][];
}

/** Treasures and their suits; `playerSkills` gets the player skills that suits give. */
export function getTreasureInfo(
  treasures: ById<{ star?: number }> | undefined,
  extraAttr?: ArrayLike<number>,
  playerSkills: [id: number, level: number][] = [],
): TreasureInfo {
  const info: TreasureInfo = { attr: newAttrs(), addAttrPro: [0, 0, 0], skills: [], playerSkills };
  /** By suit: its treasures so far, and the lowest star among them, from 0. */
  const suits: ById<{ owned: number; star: number }> = {};
  for (const id in treasures) {
    const star = treasures[id]!.star || 1;
    const row = tab.treasure[id]!;
    addBase(info.attr, row.base1, row.Sbase1, row.Abase1, star);
    addBase(info.attr, row.base2, row.Sbase2, row.Abase2, star);
    // Star 1 reads index -1, which is absent, and gets the base alone; star 2 adds the first
    // entry. Entries are not summed over the stars.
    if (row.aBase && row.aSBase) info.addAttrPro[0] += row.aBase + (row.aSBase[star - 2] ?? 0);
    if (row.hBase && row.hSBase) info.addAttrPro[2] += row.hBase + (row.hSBase[star - 2] ?? 0);

    const members = row.suit ? tab.treasureSuit[row.suit]?.treasure : undefined;
    if (!members?.includes(Number(id))) continue;
    const suit = (suits[row.suit!] ??= { owned: 0, star: star - 1 });
    suit.owned++;
    suit.star = Math.min(suit.star, star - 1);
    // Ids are unique keys, so this is reached once per suit, when its last treasure has been
    // counted and the lowest star is final. Stars 3, 2 and 5 leave 1 here, which is skill level 2.
    if (suit.owned === members.length) addSuitSkills(info, row.suit!, suit.star);
  }
  addAttrs(info.attr, extraAttr);
  return info;
}

function addBase(attrs: Attrs, base: AttrValue | undefined, first: number[], then: number[], star: number): void {
  // `then` continues `first`: with four entries in `first`, star 6 reads index 4, the first of
  // `then`.
  if (base) attrs[base[0]]! += base[1] + (star > 1 ? ([...first, ...then][star - 2] ?? 0) : 0);
}

/** They are as strong as the lowest star, which is what players read. */
function addSuitSkills(info: TreasureInfo, suitId: number, suitStar: number): void {
  const suit = tab.treasureSuit[suitId]!;
  if (suit.skillType === 1 || !suit.skillIndex) return;
  const row = tab.treasureSkill[suit.skillIndex];
  const level = suitStar + 1;
  const skill = row?.skill?.[suitStar];
  // The pair is a kind and a skill id; kind 1 goes to the heroes, others to the player.
  if (skill) (skill[0] === 1 ? info.skills : info.playerSkills).push([skill[1], level]);
  for (const id of row?.skills?.[suitStar] ?? []) info.playerSkills.push([id, level]);
}

/** Everybody gets what all skins of the owner give. */
export function getSkinAttr(skinIds: readonly number[] | undefined): Attrs {
  const attrs = newAttrs();
  for (const id of skinIds ?? []) addValues(attrs, tab.skin[id]!.attr);
  return attrs;
}

export interface MinerInfo {
  attr: Attrs;
  addPro: PerMille;
}

/** The mine's science, by group. */
export function getMinerInfo(science: ById<{ level: number }> | undefined): MinerInfo {
  const info: MinerInfo = { attr: newAttrs(), addPro: [0, 0, 0] };
  for (const group in science) {
    // Group 3 at level 7 reads row 307. Only the reached level's row counts, not those below it.
    const row = tab.minerScience[Number(group) * 100 + science[group]!.level];
    if (!row) continue;
    info.addPro[0] += row.atk;
    info.addPro[2] += row.hp;
    addValues(info.attr, row.sA);
  }
  return info;
}

/** Streamers; without `withBreakBonus` breakthroughs give only their own attack and hit points. */
export function getVtuberInfo(vtubers: ById<VtuberData> | undefined, withBreakBonus = true): { addPro: PerMille } {
  const addPro: PerMille = [0, 0, 0];
  for (const id in vtubers) {
    const { level, breakPoint, lastBreakPoint } = vtubers[id]!;
    const row = tab.vtuber[id]!;
    const byLevel = tab.vtuberLevel[row.qu * 10000 + level]!;
    let { attack, hp } = byLevel;
    let bonus = 0;
    const last = breakPoint || lastBreakPoint;
    if (last)
      for (const step of row.bre) {
        const broken = tab.vtuberBreak[step]!;
        attack += broken.attack;
        hp += broken.hp;
        if (withBreakBonus && broken.type === 1) bonus += broken.para[0]!;
        // Breakthroughs count in the row's order up to and including the last one reached.
        if (step === last) break;
      }
    // Cut to a whole number per streamer, before summing: two with attack 105 and bonus 100 give
    // 115 + 115 = 230, not 231.
    addPro[0] += (attack * (1 + bonus * 0.001)) | 0;
    addPro[2] += (hp * (1 + bonus * 0.001)) | 0;
  }
  return { addPro };
}

/** The stars of all main guns strengthen the one in use. */
export function getGunStarAddPro(guns: ById<{ star?: number }> | undefined): PerMille {
  const addPro: PerMille = [0, 0, 0];
  for (const id in guns) {
    const row = heroRow(Number(id));
    // Star 1 reads the first entry; star 0 or none reads index -1 and adds nothing.
    const star = (guns[id]!.star ?? 0) - 1;
    addPro[0] += row.mgAtk?.[star] ?? 0;
    addPro[2] += row.mgHp?.[star] ?? 0;
  }
  return addPro;
}

/** Times that the union sent the player to war. */
export function getUnionGvgInfo(times = 0): Attrs {
  return addValues(newAttrs(), Setting[SPY_ATTRIBUTES], times);
}
