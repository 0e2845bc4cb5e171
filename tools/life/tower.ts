import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { nextFloor, placeOf, TOWER_MAIN } from "../../GamePlay/pve/tower/towerRules";
import { ConstUtils } from "../../GamePlay/shared/ConstUtils";
import type { Habit } from "./playing/Habit";
import { sideFight } from "./playing/sideFight";

const tickets = () => getModel("ItemModel").getRecoverCountByItemId(ConstUtils.itemTimeID.towerTicket);

/** Climbs as long as there are tickets and nobody is too strong, and opens the box above each block. */
export default {
  door: "tower",
  visit() {
    const tower = getModel("TowerModel");
    const wins = () => {
      if (tower.getIsTenStage()) ask("TowerServer", "StageReward", {});
      const floor = nextFloor(TOWER_MAIN, tower.getCurPassTowerId() ?? undefined);
      if (!floor || !tickets()) return false;
      return sideFight(
        floor.power,
        (begun) => ask("TowerServer", "BeginBattle", {}, begun),
        (report) => ask("TowerServer", "EndBattle", report),
      );
    };
    while (wins());
  },
  news() {
    const passed = getModel("TowerModel").getCurPassTowerId();
    return passed ? [`the tower, block ${placeOf(passed).lou}`] : [];
  },
} satisfies Habit;
