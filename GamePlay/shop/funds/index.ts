// Funds: stages that pay, and gifts for everybody once many have bought one.
import { getModel } from "#main/ModelManager";
import { addPages } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { ActCheatServer } from "./ActCheatServer";
import { ActivityKaiFuJiJinModel } from "./ActivityKaiFuJiJinModel";

export const models = { ActivityKaiFuJiJinModel };
export const servers = { ActCheatServer };
export const views = () => import("./screens");

const model = () => getModel("ActivityKaiFuJiJinModel");
keepActivities({ fund: (records) => model().setData(records) });
addPages({
  5: {
    layer: "ActKaiFuJiJinLayer",
    red: ({ openId, actId }) => model().getRedPoint(openId) || model().getWelfareRed(actId),
    models: ["ActivityKaiFuJiJinModel", "ActivityNormalActModel"],
  },
});
feature({ models, servers, views });
