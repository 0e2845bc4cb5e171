// Makes the pieces of matches known to prefabs.
import { registerKinds } from "#engine/build";
import { MatchRounds, TeamPlate } from "./MatchRounds";

const pieces = { MatchRounds, TeamPlate };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
