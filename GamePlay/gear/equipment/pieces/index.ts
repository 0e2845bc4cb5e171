// Makes the pieces of the dressing room known to prefabs.
import { registerKinds } from "#engine/build";
import { GearHook } from "./GearHook";
import { GearWall } from "./GearWall";
import { MasterBadge } from "./MasterBadge";
import { Wearer } from "./Wearer";

const pieces = { GearHook, GearWall, MasterBadge, Wearer };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
