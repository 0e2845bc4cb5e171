// The rules of trial stages: who is lent to whom, and who must stay where.
import { tab } from "#content/tab";
import type { TrialRow } from "#content/tables/draws/ysg";
import type { FormationGrid, Team } from "#proto/gen/messages";

/** Whoever is lent comes at full strength, unless the stage says otherwise. */
export const TRIAL = { level: 3000, star: 30, skill: 10 } as const;

/** The last entry for an id counts. */
const ofPairs = (pairs: TrialRow["xj"], id: number): number | undefined =>
  pairs?.filter(([of]) => of === id).at(-1)?.[1];
export const trialStar = (stageId: number, id: number): number => ofPairs(tab.ysg[stageId]?.xj, id) ?? TRIAL.star;
export const trialLevel = (stageId: number, id: number): number => ofPairs(tab.ysg[stageId]?.dengji, id) ?? TRIAL.level;
export const trialSkillLevel = (stageId: number, id: number): number =>
  ofPairs(tab.ysg[stageId]?.sLv, id) ?? TRIAL.skill;

/** The order in which seats take heroes. */
export const seatOrder = (stageId: number): readonly number[] => tab.ysg[stageId]?.szwz ?? [3, 4, 5, 6, 1, 2];
/** The hero who stays on a seat, 0 for nobody. */
export const fixedOn = (stageId: number, seat: number): number =>
  tab.ysg[stageId]?.ssyx?.[seatOrder(stageId).indexOf(seat)] ?? 0;
export const fixedHeroes = (stageId: number): number[] => (tab.ysg[stageId]?.ssyx ?? []).filter((id) => id);

export const trialPlace = (heroId: number, heroGridId: number): FormationGrid => ({
  heroId,
  heroGridId,
  heroEquipId: heroGridId,
  power: 0,
});
/** What a stage begins with: whoever and whatever stays, and the gun if there is no choice. */
export function firstTeam(stageId: number): Team {
  const { zp, ssjn } = tab.ysg[stageId]!;
  const fixed = seatOrder(stageId).flatMap((seat) => {
    const hero = fixedOn(stageId, seat);
    return hero ? [[seat, trialPlace(hero, seat)] as const] : [];
  });
  return {
    grid: Object.fromEntries(fixed),
    gunId: zp.length === 1 ? zp[0]! : 0,
    skills: Object.fromEntries(ssjn.flatMap((id, i) => (id ? [[i + 1, { id }]] : []))),
  };
}

/** Whether a stage allows a team: only who and what it lends, each once, and the fixed ones in their places. */
export function allows(stageId: number, { grid, gunId, skills }: Team): boolean {
  const { pzy, zp, skill, ssjn } = tab.ysg[stageId]!;
  const seats = seatOrder(stageId);
  const once = (ids: readonly number[], lent: readonly number[]) =>
    new Set(ids).size === ids.length && ids.every((id) => lent.includes(id));
  const heroes = Object.values(grid).map(({ heroId }) => heroId);
  const slots = Object.keys(skills).map(Number);
  return (
    once(heroes, [...pzy, ...fixedHeroes(stageId)]) &&
    once(Object.keys(grid).map(Number), seats) &&
    seats.every((seat) => !fixedOn(stageId, seat) || grid[seat]?.heroId === fixedOn(stageId, seat)) &&
    (!gunId || zp.includes(gunId)) &&
    once(
      Object.values(skills).map(({ id }) => id),
      [...skill, ...ssjn],
    ) &&
    slots.every((slot) => slot >= 1 && slot <= ssjn.length) &&
    ssjn.every((id, i) => !id || skills[i + 1]?.id === id)
  );
}
/** The first thing that is missing for a fight. */
export function missingFor(stageId: number, team: Team): { kind: "hero" | "gun" | "skill"; id: number } | undefined {
  const { bs1 = [], bs2 = [], bs3 = [] } = tab.ysg[stageId]!;
  const heroes = Object.values(team.grid).map(({ heroId }) => heroId);
  const skills = Object.values(team.skills).map(({ id }) => id);
  const lacks = (kind: "hero" | "gun" | "skill", wanted: readonly number[], there: readonly number[]) => {
    const id = wanted.find((one) => !there.includes(one));
    return id ? { kind, id } : undefined;
  };
  return lacks("hero", bs1, heroes) ?? lacks("gun", bs2, [team.gunId]) ?? lacks("skill", bs3, skills);
}

/** The stages of a theme, in order. */
export const stagesOf = (themeId: number): number[] =>
  Object.values(tab.ysg).flatMap((row) => (row!.gs === themeId ? row!.id : []));
