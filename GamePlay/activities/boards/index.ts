// Small events: more is paid or drops somewhere, a poster for tomorrow, a treat for everybody.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { ActivityAdditionModel } from "./ActivityAdditionModel";
import { ActLinkageModel } from "./ActLinkageModel";

export const models = { ActivityAdditionModel, ActLinkageModel };
export const views = () => import("./screens");

keepActivities({ addition: (all, isUpdate) => isUpdate || getModel("ActivityAdditionModel").setData(all) });
addPages({
  13: { layer: "ActExtraDropsLayer" },
  15: { layer: "ActAdditionLayer" },
  16: { layer: "ActAdBoardLayer" },
  20: { layer: "ActAddMiniProgramLayer" },
  23: { layer: "ActLinkageLayer" },
});
feature({ models, views });
