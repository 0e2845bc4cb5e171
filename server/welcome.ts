// Who joins the shop on its first stages, until there are chests and draws to find them in.
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stage";
import type { Call } from "./Call";
import { grant } from "./items";
import { refreshPower } from "./power";

/** A row of treasureSkill. */
const FIRST_SKILL = 4;
const SEATS = [1, 2, 3, 4, 5, 6];

/** The heroes whom a player has by this stage, each on a seat, and a player skill in the first slot. */
export function welcomeGifts(call: Call): void {
  const { heroes, forms, battle } = call.player;
  const team = forms.forms.find((form) => form.type === 0)!.team[0]!;
  if (battle.stageId > firstStage && !Object.keys(team.skills).length) team.skills[1] = { id: FIRST_SKILL };
  for (const heroId of tab.pace[battle.stageId]?.heroes ?? []) {
    if (heroes.hero[heroId]) continue;
    grant(call, [[heroId, 1]]);
    const free = (key: "heroGridId" | "heroEquipId") =>
      SEATS.find((id) => !Object.values(team.grid).some((seat) => seat[key] === id))!;
    const seat = SEATS.find((id) => !team.grid[id]);
    if (seat) team.grid[seat] = { heroId, power: 0, heroGridId: free("heroGridId"), heroEquipId: free("heroEquipId") };
  }
  refreshPower(call.player);
}
