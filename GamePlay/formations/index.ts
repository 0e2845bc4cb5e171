import { keepData } from "#main/playerData";
import { register } from "#main/registry";
import { FormationModel } from "./FormationModel";
import { FormationServer } from "./FormationServer";

const { models, servers } = register({ models: { FormationModel }, servers: { FormationServer } });
type M = typeof models;
type S = typeof servers;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
}

keepData("forms", "FormationModel", "setData", "updateData");
