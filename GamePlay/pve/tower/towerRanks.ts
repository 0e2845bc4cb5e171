import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { RankType } from "#shared/ConstUtils";
import { CAMP_TOWERS, TOWER_MAIN } from "./towerRules";

/** Its leaderboard. */
export const boardOf = (towerId: number): RankType =>
  towerId === TOWER_MAIN ? RankType.Tower : RankType.CampTower1 + towerId - 1;

/** Asks for the player's places in these towers. */
export function askRanks(towers: readonly number[] = [TOWER_MAIN, ...CAMP_TOWERS], told: () => void = () => {}): void {
  const type = towers.map(boardOf);
  ask("RankServer", "GetSelfRank", { type }, ({ rank }) => {
    for (const [i, board] of type.entries()) getModel("RankModel").setSelfRankByType(board, rank[i] ?? 0);
    told();
  });
}
/** The place there, as the leaderboard last told it, or else as the player's own record has it. */
export function rankIn(towerId: number): number {
  const known = getModel("RankModel").getSelfRankByType(boardOf(towerId));
  if (known !== undefined) return known;
  return (
    (towerId === TOWER_MAIN
      ? getModel("TowerModel").getTowerRank()
      : getModel("TowerCampModel").getCampTowerRankById(towerId)) ?? 0
  );
}
