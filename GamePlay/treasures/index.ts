/*
 * Registers the treasure feature: its models, the server data each receives, its screens, which
 * load only when asked for, and its door in the improve tab.
 */
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { TalentModel } from "./models/TalentModel";
import { TreasureModel } from "./models/TreasureModel";
import "./pieces";
import "./textStyles";

export const models = { TreasureModel, TalentModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  data: {
    Treasures: ["TreasureModel", "setData", "updateData"],
    privilege: ["TalentModel", "setData", "updateData"],
  },
  doors: {
    treasure: {
      open: () => ShowView("treasure", "TreasureMainView"),
      room: { tab: "improve", scene: "tex/improve/hall" },
      redDot: {
        changeModels: ["TreasureModel", "FormationModel", "ItemModel"],
        // Fragments are counted in ItemModel, so this number can change while the treasures' own
        // records stay the same.
        detectFuc: () => getModel("TreasureModel").treasureRedNum > 0,
      },
    },
  },
});
