// Makes the battle's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import { BattleField } from "./BattleField";
import { PlayerSkills } from "./PlayerSkills";
import { BattleButton, CampBonus, CampCount, FighterPanel } from "./small";

const pieces = { BattleButton, BattleField, CampBonus, CampCount, FighterPanel, PlayerSkills };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
registerKinds(pieces);
