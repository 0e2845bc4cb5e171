// The player's heroes, seats, lord and main guns as the model keeps them: complete, whatever a message left out.
import { Setting, tab } from "#content/tab";
import type { Gun, Hero, HeroSeat, Laird } from "#proto/gen/messages";
import { type HeroSkills, heroSkills } from "../rules/heroSkills";

/** Level, stage and equipment belong to the seat on which a hero grows. */
export type SeatRecord = HeroSeat;

export interface HeroRecord extends Hero {
  power: number;
  skills: HeroSkills;
  /** Of the hero's seat in the formation that was looked at last; 1, 0 and nothing without one. */
  level: number;
  stage: number;
  equips: HeroSeat["equips"];
  /** Not owned, and the fragments that would change that. */
  notHave?: true;
  needChips?: number;
}

export interface LairdRecord {
  id: number;
  level: number;
  stage: number;
  star: number;
  gunId: number;
  /** The shop's wall, on which the main gun stands. */
  wallId: 801;
  /** Of the main gun in use. */
  power: number;
}

export interface GunRecord {
  id: number;
  star: number;
  stage: number;
  power: number;
  /** By their ids. */
  skills: { [id: number]: { Id: number; level: number } };
  guidBookCount: number;
}

export interface HeroState {
  hero: { [id: number]: HeroRecord };
  grids: { [id: number]: SeatRecord };
  laird: LairdRecord;
  gun: { [id: number]: GunRecord };
}

const unseated = { level: 1, stage: 0, equips: [] };

/** Growth and power stay until the formation is looked at again. */
export function heroRecord(id: number, sent: Hero, old?: HeroRecord): HeroRecord {
  const { star, guidBookCount, HeroAwakenId, HeroAwakenProgress, bookId, skinId } = sent;
  const { exclusiveWeaponLevel, isActiveExclusiveWeapon } = sent;
  const { level, stage, equips } = old ?? unseated;
  return {
    id,
    star,
    guidBookCount,
    HeroAwakenId,
    HeroAwakenProgress,
    bookId,
    skinId,
    exclusiveWeaponLevel,
    isActiveExclusiveWeapon,
    level,
    stage,
    equips,
    power: old?.power ?? 0,
    skills: heroSkills(id, star, stage),
  };
}

/** What a hero would be who is not owned yet. */
export function notOwned(id: number, stage = 0, star?: number): HeroRecord | null {
  const row = tab.heroBase[id];
  if (!row) return null;
  const start = star || row.ss || 0;
  const none = { bookId: "", skinId: 0, HeroAwakenId: 0, HeroAwakenProgress: 0, guidBookCount: 0 };
  return {
    id,
    star: start,
    stage,
    level: Setting[47001] ?? 1,
    power: 0,
    equips: [],
    ...none,
    exclusiveWeaponLevel: 0,
    isActiveExclusiveWeapon: false,
    skills: heroSkills(id, start, stage),
    notHave: true,
    needChips: row.cn,
  };
}

export const lairdRecord = ({ id, level, stage, mainGunId, star }: Partial<Laird>): LairdRecord => ({
  id: id || 1,
  level: level || 1,
  stage: stage ?? 0,
  star: star || 1,
  gunId: mainGunId ?? 0,
  wallId: 801,
  power: 0,
});

/** The server counts skill levels from 0. */
export function gunRecord(id: number, { star, stage, skills, guidBookCount }: Gun, power = 0): GunRecord {
  const row = tab.heroBase[id]!;
  const known = skills.map(({ Id, level }, i) => {
    const most = row[`s${i + 1}` as "s1"]?.length ?? Number.POSITIVE_INFINITY;
    return [Id, { Id, level: Math.min(level + 1, most) }];
  });
  return { id, star, stage, power, guidBookCount, skills: Object.fromEntries(known) };
}
