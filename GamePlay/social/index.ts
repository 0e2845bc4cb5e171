import { feature } from "../feature";
import { RankModel } from "./rank/RankModel";

export const models = { RankModel };
export const views = () => import("./screens");

feature({ models, views });
