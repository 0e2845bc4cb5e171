// Makes the tasks' pieces known to prefabs.
import { registerKinds } from "#engine/build";
import { ChestLine, TaskRow } from "./TaskPieces";

const pieces = { ChestLine, TaskRow };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
