// The season pass: a season of tasks, and a ladder of gifts.
import { getModel } from "#main/ModelManager";
import { addPages } from "../../activities/pages";
import { keepActivities } from "../../activities/parts";
import { feature } from "../../feature";
import { SeasonPassModel } from "./SeasonPassModel";

export const models = { SeasonPassModel };
/**
 * The screens are loaded only when this is called, apart from the model.
 */
export const views = () => import("./screens");

// Hands on both full records and changes; the model uses only the first record of the array.
keepActivities({ seasonFund: (all, isUpdate) => getModel("SeasonPassModel").setData(all, isUpdate) });
addPages({
  10: { layer: "SeasonPassLayer", red: () => getModel("SeasonPassModel").getMainRed(), models: ["SeasonPassModel"] },
});
feature({ models, views });
