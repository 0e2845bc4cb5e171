import { registerKinds } from "#engine/build";
import { DoorStreet } from "./DoorStreet";
import { ShopWindow } from "./ShopWindow";

const pieces = { DoorStreet, ShopWindow };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
