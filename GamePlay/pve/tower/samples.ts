import { DIAMONDS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { hint } from "#uikit/sampleHint";
import type { Call } from "../../../server/Feature";
import { sampleFight } from "../../battle/screens/sampleFight";
import type { SamplePlayers } from "../../sampleGame";
import { floorFight } from "./fightTower";
import { CAMP_TOWERS, firstOf, TOWER_MAIN } from "./towerRules";

const passed =
  (floors: number, taken = 0) =>
  ({ player }: Call): void => {
    const floor = (count: number) => (count ? firstOf(TOWER_MAIN) + count - 1 : 0);
    Object.assign(player.tower, { passStageId: floor(floors), takenStageId: floor(taken), rank: 64 });
  };
/** Floors in the towers of the camps. */
const camps =
  (...floors: number[]) =>
  ({ player }: Call): void => {
    const { campTower } = player;
    for (const [i, id] of CAMP_TOWERS.entries())
      Object.assign(campTower.info[id]!, { passStageId: floors[i] ? firstOf(id) + floors[i] - 1 : 0, rank: 12 + id });
    campTower.totalLayer = floors.reduce((sum, count) => sum + count);
  };

const floor = async () => floorFight(await sampleFight("TowerServer", "BeginBattle", {}));

export const players: SamplePlayers = {
  "TowerBattleView:last": passed(9),
  TowerView: passed(26, 20),
  "TowerView:start": passed(0),
  "TowerView:box": passed(30, 20),
  "TowerView:top": passed(60, 60),
  "TowerView:camp": camps(7, 4, 13, 9),
  TowerTypeView: (call) => {
    passed(26, 20)(call);
    camps(7, 4, 13, 9)(call);
  },
  TowerDailyRewardDialog: camps(7, 4, 13, 9),
  TowerJinDuRewardDialog: camps(7, 4, 13, 9),
  TowerStageRewardDialog: camps(7, 4, 13, 9),
  TowerTaskDialog: passed(30, 30),
  TowerZhenRongDialog: passed(3),
};

const main = { towerId: TOWER_MAIN };
export default {
  TowerBattleView: floor,
  "TowerBattleView:last": floor,
  TowerView: main,
  "TowerView:camp": () => ({ towerId: getModel("TowerCampModel").getCurOpenCampTowerId()! }),
  TowerBoxHint: hint({ towerData: { reward: [[DIAMONDS, 150] as const] } }),
  TowerStageRewardDialog: { towerId: 3 },
  TowerTaskDialog: main,
} satisfies Samples;
