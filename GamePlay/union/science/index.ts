// The guild's test kitchen: recipes for each job, and research for all.
import { ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { openHouse } from "../village/houses";
import { UnionSceneModel } from "./UnionSceneModel";

export const models = { UnionSceneModel };
export const views = () => import("./screens");

feature({ models, views, data: { guildTech: "UnionSceneModel" } });
openHouse("kitchen", {
  enter: () => ShowView("unionScene", "UnionSceneView"),
  red: () => getModel("UnionSceneModel").getTechRedPoint(),
  models: ["UnionSceneModel", "ItemModel"],
});
