// Makes the pieces of the hero screens known to prefabs.
import { registerKinds } from "#engine/build";
import { Stove } from "../awakening/Stove";
import { Bottle } from "../handbook/Bottle";
import { GunCard } from "../list/GunCard";
import { RosterCard } from "../list/RosterCard";
import { StarCard } from "../stars/StarCard";
import { GrowthRow } from "./GrowthRow";
import { GrowthSheet } from "./GrowthSheet";
import { StatCard } from "./StatCard";

/**
 * The shorthand keys become the names in the Pieces type below, so renaming a class here renames
 * its kind too.
 */
const pieces = { Bottle, GrowthRow, GrowthSheet, GunCard, RosterCard, StarCard, StatCard, Stove };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
// Runs as soon as this module is imported, since it exports nothing to call.
registerKinds(pieces);
