import { Const } from "#main/Const";
import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { BattleModel } from "./BattleModel";
import { BattleServer } from "./BattleServer";
import { installDebugTools } from "./debugTools";
import "./modes";

const { models, servers } = register({ models: { BattleModel }, servers: { BattleServer } });
type M = typeof models;
type S = typeof servers;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
}
keepData("battle", "BattleModel", "setData", "updateData");
if (Const.DEBUG_DEVELOP) installDebugTools();
