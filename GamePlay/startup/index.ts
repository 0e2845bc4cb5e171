import { register } from "#main/registry";
import "./first";
import { ChooseServerDialog } from "./login/ChooseServerDialog";
import { GlobalModel } from "./player/GlobalModel";
import { PlayerServer } from "./player/PlayerServer";
import { UserModel } from "./player/UserModel";

const { models, servers, views } = register({
  models: { GlobalModel, UserModel },
  servers: { PlayerServer },
  views: { ChooseServerDialog },
});
type M = typeof models;
type S = typeof servers;
type V = typeof views;
declare module "#main/registry" {
  interface Models extends M {}
  interface Servers extends S {}
  interface Views extends V {}
}
