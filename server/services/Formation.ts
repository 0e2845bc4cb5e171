/*
 * Keeps a player's line-ups, one form for each type, in order of type. What a client sends is
 * rebuilt field by field in checkedTeams, and one bad entry refuses the whole form before anything
 * is changed.
 */
import type { Init, Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { type Call, Refusal, type Service } from "../Call";
import type { Player, Whole } from "../player";

const seats = new Set([1, 2, 3, 4, 5, 6]);
const MAIN = 0;

/** What is owned, each hero and gun once; the power is the server's to say. */
function checkedTeams({ player }: Call, teams: Init<Team>[]): Whole<Team>[] {
  const { hero, gun } = player.heroes;
  // Only skills that some saved form already holds can be named, so saving can move them about but
  // not bring new ones.
  const known = new Set(player.forms.forms.flatMap(({ team }) => team.flatMap(skillIds)));
  const once = (used: Set<number>, id: number | undefined, allowed: boolean): number => {
    if (!id || !allowed || used.has(id)) throw new Refusal(RET.Refused);
    used.add(id);
    return id;
  };
  // These span all teams of the form, while the two sets below start afresh with each team: hero 7
  // in two teams is refused, grid 1 in two teams is fine.
  const [heroes, guns, skills] = [new Set<number>(), new Set<number>(), new Set<number>()];
  return teams.map((team) => {
    const [growth, gear] = [new Set<number>(), new Set<number>()];
    const grid: Whole<Team>["grid"] = {};
    for (const [seat, place] of Object.entries(team.grid ?? {})) {
      if (!place || !seats.has(Number(seat))) throw new Refusal(RET.Refused);
      grid[Number(seat)] = {
        heroId: once(heroes, place.heroId, !!hero[place.heroId!]),
        heroGridId: once(growth, place.heroGridId, seats.has(place.heroGridId!)),
        heroEquipId: once(gear, place.heroEquipId, seats.has(place.heroEquipId!)),
        power: 0,
      };
    }
    const slots = Object.entries(team.skills ?? {}).map(([slot, skill]) => [
      slot,
      { id: once(skills, skill?.id, known.has(skill?.id ?? 0)) },
    ]);
    const gunId = team.gunId ? once(guns, team.gunId, !!gun[team.gunId]) : 0;
    return { grid, gunId, skills: Object.fromEntries(slots) };
  });
}
const skillIds = ({ skills }: Whole<Team>): number[] => Object.values(skills).map(({ id }) => id);

function remove({ forms }: Player, type: number): void {
  forms.forms = forms.forms.filter((form) => form.type !== type);
}

export const Formation: Service<"FormationServer"> = {
  Save(call, { form }) {
    const { type = MAIN, team = [] } = form;
    // Must come before remove: the known skills are read from the saved forms, and those of the
    // old form would be gone.
    const teams = checkedTeams(call, team as Init<Team>[]);
    remove(call.player, type);
    call.player.forms.forms.push({ type, team: teams });
    call.player.forms.forms.sort((a, b) => a.type - b.type);
  },
  Delete({ player }, { fType }) {
    if (fType === MAIN) throw new Refusal(RET.Refused);
    remove(player, fType);
  },
  /** The client has them all: they came with the login, and every change after it. */
  Get() {},
};
