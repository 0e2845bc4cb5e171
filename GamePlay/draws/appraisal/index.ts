/*
 * Registers the treasure draws as a feature: their model with the player data that feeds it, a
 * door to their view, and screens imported on demand.
 */
import { ShowView } from "#main/BaseView";
import { feature } from "../../feature";
import { DrawTreasureModel } from "./DrawTreasureModel";

export const models = { DrawTreasureModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  data: { drawTreasures: ["DrawTreasureModel", "setData", "updateData"] },
  doors: { treasureHall: { open: () => ShowView("drawCardView", "DrawTreasureCollectView") } },
});
