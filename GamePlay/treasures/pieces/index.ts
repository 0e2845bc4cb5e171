// Makes treasures and their places known to prefabs.
import { registerKinds } from "#engine/build";
import { TreasureCell } from "./TreasureCell";
import { Wonder } from "./Wonder";

const pieces = { TreasureCell, Wonder };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
