/*
 * Makes BossToll known twice: to the builder at run time, and to the prefab types through the
 * merged interface.
 */
import { registerKinds } from "#engine/build";
import { BossToll } from "./BossToll";

const pieces = { BossToll };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
