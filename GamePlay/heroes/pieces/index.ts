// Makes the pieces of the hero screens known to prefabs.
import { registerKinds } from "#engine/build";
import { GrowthRow } from "./GrowthRow";
import { GrowthSheet } from "./GrowthSheet";
import { StatCard } from "./StatCard";

const pieces = { GrowthRow, GrowthSheet, StatCard };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
