// Makes the pieces of the board known to prefabs.
import { registerKinds } from "#engine/build";
import { BoardSeat } from "./BoardSeat";
import { BoardStage } from "./BoardStage";
import { HeroPicker } from "./HeroPicker";

const pieces = { BoardSeat, BoardStage, HeroPicker };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
