/*
 * Registers the bag's model and its screens, which load on demand, and adds the bag to the heroes
 * screen's sub-tabs.
 */
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { addSubTab } from "../heroes/subTabs";
import { BagModel } from "./BagModel";

export const models = { BagModel };
export const views = () => import("./screens");

feature({ models, views });

const BAG = 5;
addSubTab(BAG, { group: "bagView", layer: "BagView", red: () => getModel("BagModel").getAllRedPoint() });
