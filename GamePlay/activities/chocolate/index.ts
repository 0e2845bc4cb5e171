// The chocolate factory: bars to break, three golden kernels in each.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { DigTreasureModel } from "./DigTreasureModel";

export const models = { DigTreasureModel };
/**
 * A function, so the screens are loaded when somebody calls it and not together with this module.
 */
export const views = () => import("./screens");

keepActivities({ digTreasure: (all, isUpdate) => getModel("DigTreasureModel").setData(all, isUpdate) });
addPages({
  19: {
    layer: "ActDigTreasureLayer",
    // Asks the model on each call, so the dot follows the present state and not that of
    // registration.
    red: (run) => getModel("DigTreasureModel").getRedPoint(run),
    models: ["DigTreasureModel", "ItemModel"],
  },
});
feature({ models, views, data: { activityShop: ["DigTreasureModel", "setShopData", "setShopData"] } });
