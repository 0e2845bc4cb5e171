// Who joins the shop on its first stages.
import { tab } from "#content/tab";
import { workOutPowers } from "../GamePlay/heroes/power/powers";
import type { Call } from "./Feature";
import { SEATS } from "./features/heroes";
import { grant } from "./features/items";
import { isOpen } from "./unlocks";

/** Rows of treasureSkill, one for each slot. */
const SKILLS = [4, 5, 6, 7];

/** Whom the shop should have by this stage, and lacks. */
export const missingHero = ({ player: { battle, heroes } }: Call): number | undefined =>
  tab.pace[battle.stageId]?.heroes.find((id) => !heroes.hero[id]);

/** Comes to work, on a free seat if there is one. */
export function employ(call: Call, heroId: number): void {
  grant(call, [[heroId, 1]]);
  const { grid } = teamOf(call);
  const free = (key: "heroGridId" | "heroEquipId") =>
    SEATS.find((id) => !Object.values(grid).some((seat) => seat[key] === id))!;
  const seat = SEATS.find((id) => !grid[id]);
  if (seat) grid[seat] = { heroId, power: 0, heroGridId: free("heroGridId"), heroEquipId: free("heroEquipId") };
}
const teamOf = ({ player: { forms } }: Call) => forms.forms.find((form) => form.type === 0)!.team[0]!;

/** The second hero comes without a chest, and each slot that is open has a player skill. */
export function welcomeGifts(call: Call): void {
  const { skills } = teamOf(call);
  const chosen = new Set(Object.values(skills).map((skill) => skill.id));
  for (const [i, id] of SKILLS.entries())
    if (!chosen.has(id) && isOpen(call, `skill${i + 1}`)) skills[i + 1] ??= { id };
  const second = tab.pace[call.player.battle.stageId]?.heroes[1];
  if (second && !call.player.heroes.hero[second]) employ(call, second);
  workOutPowers(call.player, call.now);
}
