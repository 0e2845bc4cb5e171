// What can become of two teams that share one bench: each answer is a new pair, as it will be saved.
import type { FormationGrid, Team } from "#proto/gen/messages";
import { exchanged, moved } from "#shared/teamChanges";
import { emptyTeam, freeIds, seatOf } from "#shared/teams";

/** The last hero of a team without a gun has to stay. */
export const LAST_ONE = "last";
export type Outcome = Team[] | typeof LAST_ONE;

/** The team of a hero or a gun; -1 without one. */
export const teamOf = (teams: readonly Team[], id: number): number =>
  teams.findIndex((team) => team.gunId === id || !!seatOf(team, id));

export const withTeam = (teams: readonly Team[], index: number, team: Team): Team[] => {
  const all = Array.from({ length: Math.max(teams.length, index + 1) }, (_, i) => teams[i] ?? emptyTeam());
  all[index] = team;
  return all;
};

/** Growth and gear come along if nobody uses them there, else the first that are free. */
export function freePlace(team: Team, heroId: number, before?: FormationGrid): FormationGrid {
  const id = (key: "heroGridId" | "heroEquipId") => {
    const free = freeIds(team, key);
    return before && free.includes(before[key]) ? before[key] : free[0]!;
  };
  return { heroId, power: 0, heroGridId: id("heroGridId"), heroEquipId: id("heroEquipId") };
}
const settled = (team: Team, seat: number, heroId: number, before?: FormationGrid): Team => ({
  ...team,
  grid: { ...team.grid, [seat]: freePlace(team, heroId, before) },
});

/** A hero takes a free seat of a team, wherever the hero was. */
export function seated(teams: readonly Team[], index: number, seat: number, heroId: number): Outcome {
  const from = teamOf(teams, heroId);
  const team = teams[index] ?? emptyTeam();
  if (from < 0) return withTeam(teams, index, settled(team, seat, heroId));
  const [left, place] = seatOf(teams[from], heroId)!;
  if (from === index) return withTeam(teams, index, moved(team, left, seat));
  const { [left]: _, ...grid } = teams[from]!.grid;
  if (!Object.keys(grid).length && !teams[from]!.gunId) return LAST_ONE;
  return withTeam(withTeam(teams, from, { ...teams[from]!, grid }), index, settled(team, seat, heroId, place));
}

/** One hero in place of another, who takes over in turn if both are on a team. Growth and gear stay on the seats. */
export const swapped = (teams: readonly Team[], one: number, other: number): Team[] =>
  teams.map((team) => exchanged(team, one, other));

/** The team gets the gun; the other one, if it had it, gets the old one. */
export function rearmed(teams: readonly Team[], index: number, gunId: number): Outcome {
  const team = teams[index] ?? emptyTeam();
  const from = teamOf(teams, gunId);
  const other = teams[from];
  if (other && !Object.keys(other.grid).length) return LAST_ONE;
  const changed = withTeam(teams, index, { ...team, gunId });
  return other ? withTeam(changed, from, { ...other, gunId: team.gunId }) : changed;
}
