// Makes the pieces of matches known to prefabs.
import { registerKinds } from "#engine/build";
import { MatchRounds, TeamBun } from "./MatchRounds";

const pieces = { MatchRounds, TeamBun };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
