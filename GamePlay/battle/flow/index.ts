import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { BattleModel } from "./BattleModel";
import { BattleServer } from "./BattleServer";
import "./modes";

const { models } = register({ models: { BattleModel }, servers: { BattleServer } });
type M = typeof models;
declare module "#main/registry" {
  interface Models extends M {}
}
keepData("battle", "BattleModel", "setData", "updateData");
