/*
 * Registers the fair's model and its dynamically imported screens, and routes drawHeroes data to
 * DrawModel.
 */
import { feature } from "../../feature";
import { DrawModel } from "./DrawModel";

export const models = { DrawModel };
export const views = () => import("./screens");

feature({ models, views, data: { drawHeroes: ["DrawModel", "setData", "updateData"] } });
