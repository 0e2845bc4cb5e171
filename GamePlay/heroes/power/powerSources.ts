// Where the power of a line-up comes from, to compare two players.
import type { PlayerData } from "#main/playerData";
import type { PowerInfo, Team } from "#proto/gen/messages";
import { strengths } from "../../strengths.gen";
import { gunPower, heroPower, teamBonus } from "./powers";
import type { Strength } from "./Strength";
import { sum } from "./sum";

type Source = Exclude<keyof PowerInfo, "power" | "hero">;
/** The feature that opens each source, a key of systemOpen, and the systems that belong to it. */
const sources: { [source in Source]: readonly [feature: string, ...systems: string[]] } = {
  equip: ["weapon", "equipment"],
  guidBook: ["heroHandbook", "handbook"],
  army: ["camp", "camps"],
  treasure: ["treasure", "treasures", "treasuresOfJobs"],
  book: ["weaponY", "vehicles"],
  guildTech: ["union", "union"],
  exclusive: ["exclusive", "ownItem"],
  live: ["vtuber", "streamers"],
};
const named: { [name: string]: Strength | undefined } = strengths;

/** As it is now, with some of the systems. */
function powerWith(
  data: Required<Pick<PlayerData, "heroes">> & PlayerData,
  team: Team,
  now: number,
  among: Strength[],
) {
  const { grids, hero, gun, laird } = data.heroes;
  const { level = 1, stage = 0 } = laird ?? {};
  const heroes = Object.values(team.grid).map(({ heroId, heroGridId, heroEquipId }) => {
    const { star } = hero[heroId]!;
    const equips = grids[heroEquipId]?.equips ?? [];
    return heroPower(data, hero[heroId]!, { level: 1, stage: 0, ...grids[heroGridId], star, equips }, now, among);
  });
  const shot = gun[team.gunId];
  const ofGun = shot ? gunPower(data, { id: shot.id, star: shot.star, level, stage }, stage, now, among) : 0;
  return sum(heroes) + ofGun + teamBonus(data, team, among);
}

/**
 * A source is worth what the line-up would lose without it; all that belongs to none of them is the heroes' own. -1: the
 * player has not got so far, or the game has no such thing yet.
 */
export function powerSources(
  data: Parameters<typeof powerWith>[0],
  team: Team,
  now: number,
  isOpen: (feature: string) => boolean,
): PowerInfo {
  const all = Object.values(named) as Strength[];
  const power = powerWith(data, team, now, all);
  const worth = Object.entries(sources).map(([source, [feature, ...names]]) => {
    const own = names.flatMap((name) => named[name] ?? []);
    if (!own.length || !isOpen(feature)) return [source, -1] as const;
    const others = all.filter((system) => !own.includes(system));
    return [source, power - powerWith(data, team, now, others)] as const;
  });
  // Systems strengthen each other: together they may be worth more than all there is.
  const hero = Math.max(0, power - sum(worth.map(([, value]) => Math.max(value, 0))));
  return { ...(Object.fromEntries(worth) as Record<Source, number>), power, hero };
}
