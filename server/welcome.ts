// Who joins the shop on its first stages, until there are chests and draws to find them in.
import { tab } from "#content/tab";
import { workOutPowers } from "../GamePlay/heroes/power/powers";
import type { Call } from "./Feature";
import { grant } from "./features/items";
import { isOpen } from "./unlocks";

/** Rows of treasureSkill, one for each slot. */
const SKILLS = [4, 5, 6, 7];
const SEATS = [1, 2, 3, 4, 5, 6];

/** The heroes whom a player has by this stage, each on a seat, and a player skill in each slot that is open. */
export function welcomeGifts(call: Call): void {
  const { heroes, forms, battle } = call.player;
  const team = forms.forms.find((form) => form.type === 0)!.team[0]!;
  const chosen = new Set(Object.values(team.skills).map((skill) => skill.id));
  for (const [i, id] of SKILLS.entries())
    if (!chosen.has(id) && isOpen(call, `skill${i + 1}`)) team.skills[i + 1] ??= { id };
  for (const heroId of tab.pace[battle.stageId]?.heroes ?? []) {
    if (heroes.hero[heroId]) continue;
    grant(call, [[heroId, 1]]);
    const free = (key: "heroGridId" | "heroEquipId") =>
      SEATS.find((id) => !Object.values(team.grid).some((seat) => seat[key] === id))!;
    const seat = SEATS.find((id) => !team.grid[id]);
    if (seat) team.grid[seat] = { heroId, power: 0, heroGridId: free("heroGridId"), heroEquipId: free("heroEquipId") };
  }
  workOutPowers(call.player, call.now);
}
