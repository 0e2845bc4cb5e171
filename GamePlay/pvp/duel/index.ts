import { feature } from "../../feature";
import { RollArenaModel } from "./RollArenaModel";

export const models = { RollArenaModel };
export const views = () => import("./screens");

feature({ models, views, data: { duel: ["RollArenaModel", "setData", "updateData"] } });
