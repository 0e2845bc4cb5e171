/*
 * Registers the formations' model, server and screens, and adds the board as a sub tab. The
 * screens are imported only when asked for, and the red dot asks the model on each call.
 */
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { addSubTab } from "../heroes/subTabs";
import { FormationModel } from "./FormationModel";
import { FormationServer } from "./FormationServer";

export const models = { FormationModel };
export const views = () => import("./screens");

feature({
  models,
  servers: { FormationServer },
  views,
  data: { forms: ["FormationModel", "setData", "updateData"] },
});

addSubTab(4, {
  group: "formationView",
  layer: "Formation_Main",
  red: () => getModel("FormationModel").getRedPoint(),
});
