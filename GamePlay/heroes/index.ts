import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { GuidBookModel } from "./GuidBookModel";
import { HeroesModel } from "./HeroesModel";
import { HeroesServer } from "./HeroesServer";

const { models, servers } = register({ models: { GuidBookModel, HeroesModel }, servers: { HeroesServer } });
type M = typeof models;
type S = typeof servers;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
}

keepData("heroes", "HeroesModel", "setData", "updateData");
keepData("heroPowers", "HeroesModel", null, "updateHeroPowers");
keepData("skin", "HeroesModel", "setSkinData", "updateSkin");
keepData("guidBook", "GuidBookModel", "setBaseData", "baseUpdate");
