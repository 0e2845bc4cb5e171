import { feature } from "../feature";
import { ExplorationModel } from "./ExplorationModel";

export const models = { ExplorationModel };
export const views = () => import("./screens");

feature({ models, views, data: { rogue: ["ExplorationModel", "setData", "updateData"] } });
