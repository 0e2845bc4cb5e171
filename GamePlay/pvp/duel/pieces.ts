// Makes the pieces of duels known to prefabs.
import { registerKinds } from "#engine/build";
import "../arena/pieces";
import "../rounds/pieces";
import "../rounds/textStyles";
import { Duelist } from "./match/Duelist";

const pieces = { Duelist };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
