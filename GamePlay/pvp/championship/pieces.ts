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
import { Contender } from "./brackets/Contender";
import { MatchCard } from "./brackets/MatchCard";
import { Tree } from "./brackets/Tree";
import { Finalist, ThirdPlace } from "./finals/Finalist";
import { Finals } from "./finals/Finals";
import { Wok } from "./finals/Wok";
import "./textStyles";

const pieces = {
  Contender,
  Finalist,
  Finals,
  MatchCard,
  Odds,
  Somebody,
  TeamBoard,
  ThirdPlace,
  Tomato,
  Tree,
  Wok,
};
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
