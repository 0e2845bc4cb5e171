/*
 * Registers the chests with the game: the model and the server data that feeds it, the screens,
 * loaded on demand by a dynamic import, and the door with its red dot.
 */
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { toTab } from "../shell/tabs/toTab";
import { ChestModel } from "./ChestModel";
import "./textStyles";

export const models = { ChestModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { chest: ["ChestModel", "setData", "updateData"] },
  doors: {
    chest: {
      open: toTab(4, (data) => data?.[1] && [0, data[1]]),
      redDot: {
        changeModels: ["ItemModel", "ChestModel", "DrawModel", "DrawTreasureModel", "DrawBookModel"],
        // The dot stays dark during the guide.
        detectFuc: () => (getModel("GuideModel").isGuiding() ? 0 : getModel("ChestModel").bottomBoxBtnRed()),
      },
    },
  },
});
