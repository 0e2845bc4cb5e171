// The guild's boss, in the rice cooker of the village.
import { getModel } from "#main/ModelManager";
import { feature } from "../../feature";
import { openHouse } from "../../union/village/houses";
import { enterBoss } from "./enterBoss";
import { GuildBossServer } from "./GuildBossServer";
import { UnionBossModel } from "./UnionBossModel";

export const models = { UnionBossModel };
export const servers = { GuildBossServer };
/**
 * A function, so that loading this module does not by itself load the screens.
 */
export const views = () => import("./screens");

feature({ models, servers, views, data: { guildBoss: "UnionBossModel" } });
openHouse("boss", {
  enter: enterBoss,
  // The model is looked up at each call, so it need not exist yet when this module is loaded.
  red: () => getModel("UnionBossModel").getRedPoint(),
  models: ["UnionBossModel", "RefreshModel"],
});
