/*
 * Registers the schools with the game: their model, which receives the army data, their screens,
 * and the door with its red dot.
 */
import { EnterView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { CampModel } from "./CampModel";

export const models = { CampModel };
/**
 * Imported on call, so the screens need not load together with the model.
 */
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { army: "CampModel" },
  doors: {
    camp: {
      open: () => EnterView("camp", "CampMainView"),
      room: { tab: "improve", scene: "tex/improve/school" },
      redDot: {
        changeModels: ["CampModel", "BattleModel", "HeroesModel", "GuidBookModel", "ItemModel"],
        detectFuc: () => getModel("CampModel").campRedNum > 0,
      },
    },
  },
});
