/*
 * One call registers the recharge model, its server and the lazily loaded screens, and ties
 * `recharge` data to the model's `setData` and `updateData`.
 */
import { feature } from "../../feature";
import { RechargeModel } from "./RechargeModel";
import { RechargeServer } from "./RechargeServer";

export const models = { RechargeModel };
export const servers = { RechargeServer };
export const views = () => import("./screens");

feature({ models, servers, views, data: { recharge: ["RechargeModel", "setData", "updateData"] } });
