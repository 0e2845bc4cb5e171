// Who stands where, for each mode of battle.
import { tab } from "#content/tab";
import type { Formation, Init, Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { castable } from "../../GamePlay/treasures/rules/treasureRules";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import type { Player } from "../player";
import { isOpen, mustBeOpen } from "../unlocks";
import { keepEmptied } from "../welcome";
import { FIRST_GUN, SEATS } from "./heroes";
import { grant } from "./items";

const MAIN = 0;

/**
 * A new player has the main line-up from the start, with the first gun but nobody in it. Delete
 * refuses to remove it.
 */
export const data = (): Keeps<"forms" | "formationRecommend"> => ({
  forms: { forms: [{ type: MAIN, team: [{ grid: {}, gunId: FIRST_GUN, skills: {} }] }] },
  formationRecommend: { takenIds: {} },
});

/** Seats of the main team on which the player wants nobody. */
export const own = () => ({ emptied: [] as number[] });

/** Each hero, gun, skill and seat of growth once; each owned, on open places. The power is the server's to say. */
function checkedTeams(call: Call, teams: Init<Team>[]): Whole<Team>[] {
  const { hero, gun } = call.player.heroes;
  // Returns the id only when it is given, allowed and not yet in the set, and notes it there. A
  // second 7 for the same set is refused, and so is 0.
  const once = (used: Set<number>, id: number | undefined, allowed: boolean): number => {
    if (!id || !allowed || used.has(id)) throw new Refusal(RET.Refused);
    used.add(id);
    return id;
  };
  const usable = castable(call.player.Treasures.treasure, (system) => isOpen(call, system));
  // Shared by all teams of one save: a hero who stands in the first team can't stand in the
  // second.
  const [heroes, guns, skills] = [new Set<number>(), new Set<number>(), new Set<number>()];
  return teams.map((team) => {
    // New for each team, so two teams may both use the same seat of growth, but within one team no
    // seat serves two heroes.
    const [growth, gear] = [new Set<number>(), new Set<number>()];
    const grid = Object.entries(team.grid ?? {}).map(([seat, place]) => {
      mustBeOpen(call, `Position${seat}`);
      const { heroId, heroGridId, heroEquipId } = place ?? {};
      return [
        seat,
        {
          heroId: once(heroes, heroId, !!hero[heroId!]),
          heroGridId: once(growth, heroGridId, SEATS.includes(heroGridId!)),
          heroEquipId: once(gear, heroEquipId, SEATS.includes(heroEquipId!)),
          power: 0,
        },
      ];
    });
    // A slot that is named must hold a usable skill. An empty one has no id and is refused, so it
    // has to be left out of the request.
    const slots = Object.entries(team.skills ?? {}).map(([slot, skill]) => {
      mustBeOpen(call, `skill${slot}`);
      return [slot, { id: once(skills, skill?.id, usable.includes(skill?.id ?? 0)) }];
    });
    // A team may go without a gun. That is stored as 0 and skips the set, so several teams can do
    // it.
    const gunId = team.gunId ? once(guns, team.gunId, !!gun[team.gunId]) : 0;
    return { grid: Object.fromEntries(grid), gunId, skills: Object.fromEntries(slots) };
  });
}

function remove({ forms }: Player, type: number): void {
  forms.forms = forms.forms.filter((form) => form.type !== type);
}

/** Also for those who save more along with it. */
export function saveForm(call: Call, { type = MAIN, team = [] }: Init<Formation> = {}): undefined {
  const rules = tab.bzxz[type];
  if (!rules || rules.customfm || team.length !== rules.team) throw new Refusal(RET.Refused);
  // Throws before the stored line-ups are touched, so a refused save leaves the old one standing.
  const teams = checkedTeams(call, team as Init<Team>[]);
  if (type === MAIN) keepEmptied(call, teams[0]!.grid);
  // Keeps one line-up for each type, in order: saving type 3 over 0, 3, 5 takes the old one out,
  // appends the new one and sorts back to 0, 3, 5.
  remove(call.player, type);
  call.player.forms.forms.push({ type, team: teams });
  call.player.forms.forms.sort((a, b) => a.type - b.type);
}

export default {
  entries: { forms: "type" },

  services: {
    Formation: {
      Save: (call, { form }) => saveForm(call, form),
      Delete({ player }, { fType }) {
        if (fType === MAIN) throw new Refusal(RET.Refused);
        remove(player, fType);
      },
      /** The client has them all: they came with the login, and every change after it. */
      Get() {},

      /** For everybody of a line-up together, once. */
      TakeRecommendReward(call, { id = 0 }) {
        const { heroes, formationRecommend } = call.player;
        const row = tab.zrtj[id];
        // An unknown id makes the chain undefined, which the negation turns into a refusal, just
        // like a hero who isn't owned.
        if (!row?.zt?.every(([hero]) => heroes.hero[hero]) || formationRecommend.takenIds[id])
          throw new Refusal(RET.Refused);
        formationRecommend.takenIds[id] = true;
        grant(call, [row.reward]);
      },
    },
  },
} satisfies Feature;
