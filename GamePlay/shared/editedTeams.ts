// Two teams are put together before they are saved: what each shows meanwhile, and what the second starts with.
import type { FormationGrid, Team } from "#proto/gen/messages";
import { type FormationType, FormationUtils, isSeatOpen, isSkillSlotOpen, SEATS } from "./FormationUtils";
import { emptyTeam, plainTeam } from "./teams";

export interface EditedForm {
  type: FormationType;
  team: Team[];
}
/** A team on screen: what is marked stands in another team and is never saved from here. */
export interface ShownTeam extends Team {
  clientGunId?: boolean;
  clientSkills?: boolean;
  grid: { [seat: number]: FormationGrid & { clientHeroId?: boolean } };
}

/** Fills the empty places of each team with what the first other team has there. */
export function shownTeams(teams: readonly Team[], count: number): ShownTeam[] {
  const gunId = teams.find((team) => team.gunId)?.gunId;
  const skills = teams.find((team) => Object.keys(team.skills).length)?.skills;
  return Array.from({ length: count }, (_, i) => {
    const team: ShownTeam = plainTeam(teams[i] ?? emptyTeam());
    const grid: ShownTeam["grid"] = { ...team.grid };
    for (const seat of FormationUtils.posSort) {
      const lent = !grid[seat] && isSeatOpen(seat) && teams.find((other) => other.grid[seat])?.grid[seat];
      if (lent) grid[seat] = { ...lent, power: 0, clientHeroId: true };
    }
    const lacksSkills = !Object.keys(team.skills).length;
    return {
      ...team,
      grid,
      ...(!team.gunId && gunId && { gunId, clientGunId: true }),
      ...(lacksSkills && skills && { skills, clientSkills: true }),
    };
  });
}

/** Who is free, the best first. */
export interface FreeHands {
  heroes: readonly number[];
  guns: readonly number[];
  skills: readonly number[];
}

/** The main line's team, and as many more as the free heroes, guns and skills allow. */
export function startingTeams(first: Team, free: FreeHands, count: number): Team[] {
  const closed = SEATS.findIndex((seat) => !isSeatOpen(seat));
  const open = closed < 0 ? SEATS : SEATS.slice(0, closed);
  const slots = [1, 2, 3, 4].filter(isSkillSlotOpen);
  const guns = free.guns.filter((id) => id !== first.gunId);
  const used = new Set(Object.values(first.skills).map(({ id }) => id));
  const skills = free.skills.filter((id) => !used.has(id));
  const more = Array.from({ length: count - 1 }, (_, k): Team => {
    const heroes = free.heroes.slice(SEATS.length * k, SEATS.length * (k + 1));
    const places = open.slice(0, heroes.length);
    return {
      grid: Object.fromEntries(
        places.map((seat, i) => [seat, { heroId: heroes[i]!, power: 0, heroGridId: seat, heroEquipId: seat }]),
      ),
      gunId: guns[k] ?? 0,
      skills: Object.fromEntries(
        skills.slice(slots.length * k, slots.length * (k + 1)).map((id, i) => [slots[i]!, { id }]),
      ),
    };
  });
  const worthIt = ({ grid, gunId, skills: own }: Team) => gunId || Object.keys(grid).length || Object.keys(own).length;
  return [first, ...more.filter(worthIt)];
}
