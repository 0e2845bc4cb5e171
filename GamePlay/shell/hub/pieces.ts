/*
 * Ties the piece names that prefabs use to their classes, for the type checker and at run time
 * alike.
 */
import { registerKinds } from "#engine/build";
import { LaneShop } from "../improve/LaneShop";
import { DoorStreet } from "./DoorStreet";
import { ShopWindow } from "./ShopWindow";

const pieces = { DoorStreet, LaneShop, ShopWindow };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
