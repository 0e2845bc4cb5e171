// What can become of a team: each answer is a new one, as it will be saved.
import { tab } from "#content/tab";
import type { Team } from "#proto/gen/messages";
import { FormationUtils, SEATS } from "./FormationUtils";
import { freeIds } from "./teams";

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
/** On the first free seat that takes the hero, with growth that nobody uses; undefined when there is none. */
export function joined(team: Team, heroId: number, isOpen: (seat: number) => boolean): Team | undefined {
  const seat = SEATS.find((n) => !team.grid[n] && isOpen(n) && admits(n, heroId));
  const [heroGridId, heroEquipId] = [freeIds(team, "heroGridId")[0], freeIds(team, "heroEquipId")[0]];
  if (!seat || !heroGridId || !heroEquipId) return undefined;
  return { ...team, grid: { ...team.grid, [seat]: { heroId, power: 0, heroGridId, heroEquipId } } };
}
