/*
 * Makes `Doughnut` known at run time and to the `Pieces` type from one object.
 */
import { registerKinds } from "#engine/build";
import { Doughnut } from "./Doughnut";

const pieces = { Doughnut };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
