// Questions about one team: pure, for teams from anywhere.
import { tab } from "#content/tab";
import { Lang } from "#main/text";
import type { FormationGrid, Team } from "#proto/gen/messages";
import { FormationUtils, SEATS } from "./FormationUtils";
import { CAMPS } from "./HeroesUtils";

/** The same team without what only belongs to the message it came in. */
export const plainTeam = ({ grid, gunId, skills }: Team): Team => ({ grid, gunId, skills });

export const emptyTeam = (): Team => ({ grid: {}, gunId: 0, skills: {} });

/** The filled seats in walk order. */
export const seatsOf = (team: Team | undefined): [seat: number, place: FormationGrid][] =>
  FormationUtils.posSort.flatMap((seat) => {
    const place = team?.grid[seat];
    return place?.heroId ? [[seat, place] as [number, FormationGrid]] : [];
  });

export const heroesOf = (team: Team | undefined): number[] => seatsOf(team).map(([, { heroId }]) => heroId);

export const seatOf = (team: Team | undefined, heroId: number): [seat: number, place: FormationGrid] | undefined =>
  seatsOf(team).find(([, place]) => place.heroId === heroId);

const sameEntries = <T>(a: { [key: number]: T }, b: { [key: number]: T }, id: (entry: T) => number): boolean => {
  const keys = Object.keys(a).map(Number);
  return keys.length === Object.keys(b).length && keys.every((key) => b[key] && id(a[key]!) === id(b[key]!));
};
/** The same heroes on the same seats with the same gun and skills; powers and growth seats may differ. */
export const sameTeam = (a: Team, b: Team): boolean =>
  a.gunId === b.gunId &&
  sameEntries(a.skills, b.skills, ({ id }) => id) &&
  sameEntries(a.grid, b.grid, ({ heroId }) => heroId);
/** The same team, save that somebody has taken free seats. */
export const onlyJoined = (old: Team, now: Team): boolean =>
  old.gunId === now.gunId &&
  sameEntries(old.skills, now.skills, ({ id }) => id) &&
  seatsOf(old).every(([seat, { heroId }]) => now.grid[seat]?.heroId === heroId);

/** Growth or equipment seats that nobody in the team uses. */
export function freeIds(team: Team | undefined, key: "heroGridId" | "heroEquipId"): number[] {
  const used = new Set(seatsOf(team).map(([, place]) => place[key]));
  return SEATS.filter((id) => !used.has(id));
}

export interface CampCount {
  heroIdArr: number[];
  /** Heroes of a super camp count twice for the camp below it. */
  campNum: number;
}

export function countCamps(heroes: readonly number[]): { [camp: number]: CampCount } {
  const counts: { [camp: number]: CampCount } = {};
  for (let camp = 1; camp <= CAMPS; camp++) {
    const own = heroes.filter((id) => tab.heroBase[id]?.lb2 === camp && !tab.heroBase[id]?.lb3);
    const strong = heroes.filter((id) => tab.heroBase[id]?.lb3 === camp + CAMPS);
    counts[camp] = { heroIdArr: [...own, ...strong], campNum: own.length + 2 * strong.length };
  }
  return counts;
}

export interface Bond {
  skillId: number;
  jbid: number;
  /** Its name. */
  jbmz: string;
  /** All members, and those who are here. */
  fh: number[];
  yszjbyx: number[];
}

/** The bonds that are at work when these heroes stand together; `skillsOf` gives a hero's open skills. */
export function activeBonds(heroes: readonly number[], skillsOf: (hero: number) => readonly number[]): Bond[] {
  const bonds = new Map<number, Bond>();
  for (const hero of heroes)
    for (const skillId of skillsOf(hero)) {
      const { jbid, jbmz = "", fh, rs } = tab.skillBase[skillId] ?? {};
      if (!jbid || !fh || bonds.has(jbid)) continue;
      const present = fh.filter((id) => heroes.includes(id));
      if (present.length >= (rs || fh.length))
        bonds.set(jbid, { skillId, jbid, jbmz: Lang(jbmz), fh, yszjbyx: present });
    }
  return [...bonds.values()];
}
