import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, Lang, LangWithParam } from "#main/text";
import type { RankEntry } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import { Rank_Type } from "./rankTypes";

const { battle, tower, topArena, union, campTower1, campTower4 } = Rank_Type;

/** What somebody has reached on a leaderboard, as players read it. */
export function scoreText({ common, guild }: Partial<RankEntry>, type: number): string {
  const row = tab.rankList[type];
  if (!row) return "";
  const { score = 0, power = 0 } = common ?? {};
  if (type === tower) {
    const { lou, ceng } = getModel("TowerModel").getTowerLouAndCeng(score);
    return LangWithParam("TOWER_MAIN_PROGRESS", [lou, ceng]);
  }
  if (type >= campTower1 && type <= campTower4) {
    const { ceng } = getModel("TowerCampModel").getTowerCampLouAndCeng(score, type - campTower1 + 1);
    return LangWithParam("TOWER_CAMP_PROGRESS", [ceng]);
  }
  if (type === battle) return format(Lang(row.des), tab.stage[score]?.ib ?? 0);
  const worth = type === union ? (guild?.power ?? 0) : type === topArena ? power : score;
  return format(Lang(row.des), setPowerNumberShow(worth));
}
