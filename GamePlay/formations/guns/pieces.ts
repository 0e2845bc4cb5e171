// Makes the pieces of main guns known to prefabs.
import { registerKinds } from "#engine/build";
import { GunCart } from "./GunCart";
import { GunList } from "./GunList";

const pieces = { GunCart, GunList };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
