// How strong a player's heroes, main guns and teams are, with everything that the player has: for screens and for the server.
import { tab } from "#content/tab";
import type { PlayerData } from "#main/playerData";
import type { FormationGrid, Hero, HeroSeat, Team } from "#proto/gen/messages";
import { strengths } from "../../strengths.gen";
import { type Grown, growthPower } from "../rules/heroPower";
import type { PowerBonuses, Strength, Who } from "./Strength";
import { sum } from "./sum";

const systems: readonly Strength[] = Object.values(strengths);

function bonusesOf(data: PlayerData, who: Who, now: number, systems: readonly Strength[]): PowerBonuses {
  const all = systems.map((system) => system.power?.(data, who, now) ?? {});
  const total = (of: keyof PowerBonuses) => sum(all.map((bonus) => bonus[of] ?? 0));
  return { gear: total("gear"), systems: total("systems"), growth: total("growth"), flat: total("flat") };
}

/** Some of the systems alone tell what the others are worth. */
export const heroPower = (
  data: PlayerData,
  hero: Hero,
  { equips, ...grown }: Omit<Grown, "id"> & Pick<HeroSeat, "equips">,
  now: number,
  among = systems,
): number => {
  const who = { row: tab.heroBase[hero.id]!, hero, equips };
  return growthPower({ id: hero.id, ...grown }, data.heroes?.laird?.stage ?? 0, bonusesOf(data, who, now, among));
};
/** A main gun grows with the lord. */
export const gunPower = (data: PlayerData, gun: Grown, lordStage: number, now: number, among = systems): number =>
  growthPower(gun, lordStage, bonusesOf(data, { row: tab.heroBase[gun.id]! }, now, among));

/** What systems add to a team beside its heroes and its gun. */
export const teamBonus = (data: PlayerData, team: Team, among = systems): number =>
  sum(among.map((system) => system.team?.(data, team) ?? 0));
export const teamPower = (data: PlayerData, team: Team): number =>
  sum(Object.values(team.grid).map(({ power }) => power)) +
  (data.heroes?.gunPower[team.gunId] ?? 0) +
  teamBonus(data, team);

const unseated: HeroSeat = { level: 1, stage: 0, equips: [] };

/** Writes down every power that the player is told; after anything that may have changed one. */
export function workOutPowers(
  data: Required<Pick<PlayerData, "user" | "heroes" | "heroPowers" | "forms">> & PlayerData,
  now: number,
): void {
  const { user, heroes, heroPowers, forms } = data;
  const { laird, gun, grids, hero } = heroes;
  const { level, stage } = laird!;
  for (const { id, star } of Object.values(gun))
    heroes.gunPower[id] = gunPower(data, { id, star, level, stage }, stage, now);
  const powerOf = (id: number, place?: FormationGrid) => {
    const growth = grids[place?.heroGridId ?? 0] ?? unseated;
    const equips = grids[place?.heroEquipId ?? 0]?.equips ?? [];
    return heroPower(data, hero[id]!, { level: growth.level, stage: growth.stage, star: hero[id]!.star, equips }, now);
  };
  for (const id of Object.keys(hero).map(Number)) heroPowers.powers[id] = powerOf(id);
  for (const { team } of forms.forms)
    for (const { grid } of team) for (const place of Object.values(grid)) place.power = powerOf(place.heroId, place);
  const main = forms.forms.find(({ type }) => !type)?.team[0];
  if (main) user.power = teamPower(data, main);
}
