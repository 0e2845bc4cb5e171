// Makes the arena's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import { CityPanel } from "./city/CityPanel";
import { Podium, Winner } from "./podium/Podium";
import { StreetPanel } from "./street/StreetPanel";
import "./textStyles";

const pieces = { CityPanel, Podium, StreetPanel, Winner };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
