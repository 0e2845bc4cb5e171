/*
 * Registers the boss's model and a loader that imports the screens when it is called.
 */
import { feature } from "../feature";
import { UnionBossModel } from "./UnionBossModel";

export const models = { UnionBossModel };
export const views = () => import("./screens");

feature({ models, views, data: { guildBoss: "UnionBossModel" } });
