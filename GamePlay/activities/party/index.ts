// The welcome party: a lantern a day, and a dragon with a sweet tooth.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { ActivityCarnivalModel } from "./ActivityCarnivalModel";

export const models = { ActivityCarnivalModel };
export const views = () => import("./screens");

keepActivities({ Carnival: (all, isUpdate) => getModel("ActivityCarnivalModel").setData(all, isUpdate) });
addPages({
  12: {
    layer: "ActCarnivalLayer",
    red: (run) => getModel("ActivityCarnivalModel").getRedPoint(run),
    models: ["ActivityCarnivalModel", "ItemModel"],
  },
});
feature({ models, views });
