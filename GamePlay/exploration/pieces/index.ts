// Makes the cards of an adventure known to prefabs.
import { registerKinds } from "#engine/build";
import { BlessCard } from "./BlessCard";
import { StageCard } from "./StageCard";

const pieces = { BlessCard, StageCard };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
