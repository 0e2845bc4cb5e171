import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { TowerCampModel } from "./TowerCampModel";
import { TowerModel } from "./TowerModel";
import { enterTower, progressLines } from "./towerDoors";
import { askRanks } from "./towerRanks";
import { TOWER_MAIN } from "./towerRules";

export const models = { TowerModel, TowerCampModel };
export const views = () => import("./screens");

const camps = () => getModel("TowerCampModel");
const openToday = () => enterTower(camps().getCurOpenCampTowerId() ?? TOWER_MAIN);

feature({
  models,
  views,
  data: { tower: ["TowerModel", "setData", "updateData"], campTower: "TowerCampModel" },
  doors: {
    tower: {
      open: () => enterTower(TOWER_MAIN),
      room: {
        tab: "game",
        scene: "tex/hub/tower",
        frame: "teal",
        lines: progressLines,
        ask: () => askRanks([TOWER_MAIN]),
        opens: () => (camps().checkCampTowerOpen()[0] ? ShowView("tower", "TowerTypeView") : enterTower(TOWER_MAIN)),
      },
      redDot: {
        changeModels: ["TowerModel", "TowerCampModel", "ItemModel", "BattleModel"],
        detectFuc: () => getModel("TowerModel").getTowerRed() || camps().getCampTowerMainRed(),
      },
    },
    tower1: { open: openToday },
  },
});
