import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { type CampCount, countCamps } from "#shared/teams";
import { addCamps } from "./campsOfTeams";
import { campGoal } from "./tiers";

/** A pennant: how many of a camp are here, and how many the bonus takes that they have reached or work for. */
export interface CampLook {
  camp: number;
  count: number;
  goal: number;
}
export const looksOf = (counts: { [camp: number]: CampCount }, most?: number): CampLook[] =>
  Object.keys(tab.campAddition)
    .map((key) => ({ camp: Number(key), count: counts[Number(key)]?.campNum ?? 0 }))
    .filter(({ count }) => count > 0)
    .map(({ camp, count }) => ({ camp, count, goal: campGoal(camp, count, most) }));

/** Of heroes as they stand on the board, team by team; where a hired one helps, that one counts, too. */
export function campLooks(
  teams: readonly (readonly number[])[],
  most: number | undefined,
  helped: boolean,
): CampLook[] {
  const help = helped ? getModel("BattleModel").getBattleHelpUseHero() : [];
  const counts = teams.map((heroes) => countCamps([...heroes, ...help.map(({ id }) => id)]));
  return looksOf(addCamps(counts), most);
}
