// Makes the pieces that show camps known to prefabs.
import { registerKinds } from "#engine/build";
import { BondPlates } from "./BondPlates";
import { CampGain } from "./CampGain";
import { CampPennant } from "./CampPennant";
import { CampPennants } from "./CampPennants";

const pieces = { BondPlates, CampGain, CampPennant, CampPennants };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
