import { tab } from "#content/tab";
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import type { Line } from "../shell/hub/rooms";
import { TalentModel } from "./models/TalentModel";
import { TreasureModel } from "./models/TreasureModel";
import "./pieces";
import "./textStyles";

export const models = { TreasureModel, TalentModel };
export const views = () => import("./screens");

/** How many the player has, of those that may be known. */
function found(): Line[] {
  const model = getModel("TreasureModel");
  const known = Object.keys(tab.treasure).filter((id) => model.checkTreasureCanShow(Number(id)));
  return [{ icon: "tex/ui/chests/wonders", text: `${model.hasTreasureNums}/${known.length}` }];
}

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
      room: { tab: "improve", scene: "tex/hub/treasures", frame: "gold", lines: found },
      redDot: {
        changeModels: ["TreasureModel", "FormationModel", "ItemModel"],
        detectFuc: () => getModel("TreasureModel").treasureRedNum > 0,
      },
    },
  },
});
