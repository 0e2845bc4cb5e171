import { feature } from "../../feature";
import { DrawBookModel } from "./DrawBookModel";

export const models = { DrawBookModel };
export const views = () => import("./screens");

feature({ models, views, data: { drawBooks: ["DrawBookModel", "setData", "updateData"] } });
