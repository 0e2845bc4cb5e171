// Makes the championship's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import "../arena/pieces";
import "../rounds/pieces";
import "../rounds/textStyles";
import "../../social/ranks/pieces";
import { Odds } from "./board/Odds";
import { Somebody } from "./board/Somebody";
import { TeamBoard } from "./board/TeamBoard";
import { Tomato } from "./board/Tomato";
import { MatchCard } from "./brackets/MatchCard";
import "./textStyles";

const pieces = { MatchCard, Odds, Somebody, TeamBoard, Tomato };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
