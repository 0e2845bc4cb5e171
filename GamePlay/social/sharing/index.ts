import { feature } from "../../feature";
import { ShareModel } from "./ShareModel";
import { WechatHubModel } from "./WechatHubModel";

export const models = { ShareModel, WechatHubModel };
export const views = () => import("./screens");

feature({ models, views, data: { share: "ShareModel", weChat: "WechatHubModel" } });
