import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { ItemModel } from "./ItemModel";
import { ItemServer } from "./ItemServer";
import { RefreshModel } from "./RefreshModel";
import { RefreshServer } from "./RefreshServer";
import { RewardModel } from "./RewardModel";

const { models, servers } = register({
  models: { ItemModel, RefreshModel, RewardModel },
  servers: { ItemServer, RefreshServer },
});
type M = typeof models;
type S = typeof servers;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
}

keepData("bag", "ItemModel", "setData", "updateData");
keepData("recover", "ItemModel", "setRecoverData", "updateRecoverData");
keepData("buy", "ItemModel", "setBuy", "setBuy");
keepData("refresh", "RefreshModel", "setBaseData", "baseUpdate");
keepData("reward", "RewardModel", "setBaseData", "baseUpdate");
