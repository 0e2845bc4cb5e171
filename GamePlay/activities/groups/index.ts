// A week with each group at its table.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { ActCampSignModel } from "./ActCampSignModel";

export const models = { ActCampSignModel };
/**
 * A function, so the screens are imported only when somebody calls it, not when this module runs.
 */
export const views = () => import("./screens");

keepActivities({ sign: (all, isUpdate) => getModel("ActCampSignModel").setData(all, isUpdate) });
addPages({
  18: {
    layer: "ActCampSignLayer",
    // The model is looked up when the dot is asked for, not at registration.
    red: (run) => getModel("ActCampSignModel").getMainRed(run),
    models: ["ActCampSignModel"],
  },
});
feature({ models, views });
