/*
 * Registers three classes as kinds of pieces, and adds the same keys to the prefab's types, so
 * that names and classes stay in step.
 */
import { registerKinds } from "#engine/build";
import { FoundingForm } from "./lobby/FoundingForm";
import { VillageHouse } from "./village/VillageHouse";
import { Villager } from "./village/Villager";

const pieces = { FoundingForm, Villager, VillageHouse };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
