// Offers of single days: two bargains each morning, and a tin for every day with a purchase.
import { getModel } from "#main/ModelManager";
import { addPages } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { BARGAINS } from "./bargainRules";
import { DailyDiscountModel } from "./DailyDiscountModel";
import { DailyRechargeModel } from "./DailyRechargeModel";
import { TINS } from "./tinRules";

export const models = { DailyDiscountModel, DailyRechargeModel };
export const views = () => import("./screens");

keepActivities({
  dailyDiscount: (all, isUpdate) => getModel("DailyDiscountModel").setData(all, isUpdate),
  dayRcg: (all) => getModel("DailyRechargeModel").setData(all),
});
addPages({
  [BARGAINS]: {
    layer: "DailyDiscountLayer",
    red: ({ openId }) => getModel("DailyDiscountModel").getRedPoint(openId),
    models: ["DailyDiscountModel"],
  },
  [TINS]: {
    layer: "DailyRechargeLayer",
    red: ({ openId }) => getModel("DailyRechargeModel").getRedPoint(openId),
    models: ["DailyRechargeModel"],
  },
});

feature({ models, views, data: { dayRcg: ["DailyRechargeModel", "setData", "updateData"] } });
