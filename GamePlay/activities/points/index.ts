// The tip jar: the same tasks every day, and gifts for all that is in it.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { addPages } from "../pages";
import { keepActivities } from "../parts";
import { ActivityActScoreModel } from "./ActivityActScoreModel";

export const models = { ActivityActScoreModel };
export const views = () => import("./screens");

keepActivities({ score: (all, isUpdate) => getModel("ActivityActScoreModel").setData(all, isUpdate) });
addPages({ 21: { layer: "ActScoreLayer" } });
feature({ models, views });
