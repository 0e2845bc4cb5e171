/*
 * Hooks the rebate into the activities: `rebate` runs go to the model, and activity type 24 gets
 * its page and red point. The callbacks look the model up when called, not while this module
 * loads.
 */
import { getModel } from "#main/ModelManager";
import { addPages } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { ActTestRechargeRebateModel } from "./ActTestRechargeRebateModel";

export const models = { ActTestRechargeRebateModel };
export const views = () => import("./screens");

keepActivities({ rebate: (runs) => getModel("ActTestRechargeRebateModel").setData(runs) });
addPages({
  24: {
    layer: "ActTestRechargeRebateLayer",
    red: () => getModel("ActTestRechargeRebateModel").getRedPoint(),
    models: ["ActTestRechargeRebateModel"],
  },
});
feature({ models, views });
