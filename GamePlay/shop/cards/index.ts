import { getModel } from "#main/ModelManager";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { MonthModel } from "./MonthModel";
import { SubscribeServer } from "./SubscribeServer";

export const models = { MonthModel };
export const servers = { SubscribeServer };
export const views = () => import("./screens");

keepActivities({
  sub: (runs, isUpdate) => {
    if (!isUpdate && runs.length) getModel("MonthModel").setActData(runs);
  },
});
feature({ models, servers, views, data: { sub: ["MonthModel", "setData", "updateData"] } });
