// A cookie for each day of the month.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { MonthSignModel } from "./MonthSignModel";

export const models = { MonthSignModel };
/**
 * The screens are loaded when this is called, not along with the model.
 */
export const views = () => import("./screens");

keepActivities({ monthSign: (all, isUpdate) => getModel("MonthSignModel").setData(all, isUpdate) });
addPages({
  9: {
    layer: "MonthSignLayer",
    // Records are kept by openId, so the dot needs the one of the page asked about.
    red: ({ openId }) => getModel("MonthSignModel").getRedPoint(openId),
    models: ["MonthSignModel", "UserModel"],
  },
});
feature({ models, views });
