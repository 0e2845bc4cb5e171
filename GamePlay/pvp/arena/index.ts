import { feature } from "../../feature";
import { ArenaModel } from "./ArenaModel";

export const models = { ArenaModel };
export const views = () => import("./screens");

feature({ models, views, data: { arena: "ArenaModel" } });
