// Makes the pieces of recommended line-ups known to prefabs.
import { registerKinds } from "#engine/build";
import { Gift } from "./Gift";

const pieces = { Gift };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
