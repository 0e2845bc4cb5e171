// What can become of a team: each answer is a new one, as it will be saved.
import { tab } from "#content/tab";
import type { Team } from "#proto/gen/messages";
import { FormationUtils, SEATS } from "./FormationUtils";
import { freeIds, seatsOf } from "./teams";

/** How a hero fights: by hand or from afar. */
export const attackOf = (heroId: number): number => tab.heroArt[tab.heroBase[heroId]?.art ?? 0]?.aT ?? 0;
export const admits = (seat: number, heroId: number): boolean =>
  !!FormationUtils.POS_TYPE.PVE[seat]?.[attackOf(heroId)];

/** Two seats change places with all that is on them: whoever moves keeps the own growth. */
export function moved(team: Team, from: number, to: number): Team {
  const { [from]: one, [to]: other, ...grid } = team.grid;
  if (one) grid[to] = one;
  if (other) grid[from] = other;
  return { ...team, grid };
}
/** One hero in place of another. Level, rank and gear stay on the seat, also when both are on the team. */
export function exchanged(team: Team, one: number, other: number): Team {
  const instead: { [hero: number]: number } = { [one]: other, [other]: one };
  const places = Object.entries(team.grid).map(([seat, place]) => [
    seat,
    { ...place, heroId: instead[place.heroId] ?? place.heroId },
  ]);
  return { ...team, grid: Object.fromEntries(places) };
}
/** Two heroes go on with each other's growth, or equipment; they stay where they stand. */
export function traded(team: Team, one: number, other: number, what: "heroGridId" | "heroEquipId"): Team {
  const seatOf = (heroId: number) =>
    Object.keys(team.grid)
      .map(Number)
      .find((n) => team.grid[n]!.heroId === heroId);
  const [a, b] = [seatOf(one), seatOf(other)];
  if (!a || !b) return team;
  const [first, second] = [team.grid[a]!, team.grid[b]!];
  const grid = { ...team.grid, [a]: { ...first, [what]: second[what] }, [b]: { ...second, [what]: first[what] } };
  return { ...team, grid };
}
/** The first free seat that takes the hero. */
export const freeSeat = (team: Team, heroId: number, isOpen: (seat: number) => boolean): number | undefined =>
  SEATS.find((n) => !team.grid[n] && isOpen(n) && admits(n, heroId));
/** On the first free seat that takes the hero, with growth that nobody uses; undefined when there is none. */
export function joined(team: Team, heroId: number, isOpen: (seat: number) => boolean): Team | undefined {
  const seat = freeSeat(team, heroId, isOpen);
  const [heroGridId, heroEquipId] = [freeIds(team, "heroGridId")[0], freeIds(team, "heroEquipId")[0]];
  if (!seat || !heroGridId || !heroEquipId) return undefined;
  return { ...team, grid: { ...team.grid, [seat]: { heroId, power: 0, heroGridId, heroEquipId } } };
}
/** Whoever is not admitted leaves the own place, and its growth, to the first free hero who fights alike. */
export function inPlaceOfOthers(team: Team, isAdmitted: (heroId: number) => boolean, free: readonly number[]): Team {
  const waiting = [...free];
  const grid = { ...team.grid };
  for (const [seat, place] of seatsOf(team)) {
    if (isAdmitted(place.heroId)) continue;
    const next = waiting.findIndex((id) => attackOf(id) === attackOf(place.heroId));
    if (next >= 0) grid[seat] = { ...place, heroId: waiting.splice(next, 1)[0]! };
  }
  return { ...team, grid };
}
