import { registerKinds } from "#engine/build";
import { House } from "./House";
import { Lift } from "./Lift";

const pieces = { House, Lift };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
