// What the stars of a main gun change.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";

export interface GunSkill {
  /** The star from which on it has this skill. */
  from: number;
  /** A row of skillBase. */
  skill: number;
  /** How it shoots from then on, a row of mainGun. */
  row: number;
}
export const starOf = (gun: number): number => getModel("HeroesModel").getGunDataById(gun).star;

/** In the order of their stars. */
export const gunSkills = (gun: number): GunSkill[] =>
  (tab.heroBase[gun]?.mainGun ?? []).map(([from, row]) => ({ from, row, skill: tab.mainGun[row]!.skill.at(-1)! }));

/** The last one that the star has reached. */
export const reached = (skills: readonly GunSkill[], star: number): number =>
  skills.filter(({ from }) => from <= star).length - 1;

/** How a main gun shoots with so many stars. */
export function wayAt(gun: number, star: number): GunSkill {
  const skills = gunSkills(gun);
  return skills[reached(skills, star)]!;
}

/** The skill to show, with its level: the next one when a single star is missing. */
export function shownSkill(gun: number): { skill: number; level: number } {
  const skills = gunSkills(gun);
  const star = starOf(gun);
  const now = Math.max(reached(skills, star), 0);
  const next = skills.find(({ from }) => from === star + 1);
  return { skill: (next ?? skills[now]!).skill, level: Math.min(now + 1, skills.length - 1) };
}
