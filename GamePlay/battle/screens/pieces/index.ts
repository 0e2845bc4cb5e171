// Makes the battle's pieces known to prefabs.
import { registerKinds } from "#engine/build";
import "../textStyles";
import { MatchFace } from "../results/MatchFace";
import { MatchResult } from "../results/MatchResult";
import { Sausage } from "../statistics/Sausage";
import { WallFrame } from "../statistics/WallFrame";
import { BattleField } from "./BattleField";
import { Newcomers } from "./Newcomers";
import { PlayerSkills } from "./PlayerSkills";
import { BattleButton, CampBonus, CampCount, FighterPanel } from "./small";

/**
 * Each key must equal the name that piece() is given in parts.ts: campBonus and campSquare both
 * ask for "CampBonus" and so share one class.
 */
const pieces = {
  BattleButton,
  BattleField,
  CampBonus,
  CampCount,
  FighterPanel,
  MatchFace,
  MatchResult,
  Newcomers,
  PlayerSkills,
  Sausage,
  WallFrame,
};
type Registered = typeof pieces;
/**
 * Merges the classes' types into the engine's, so the list above is the only one to extend.
 */
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
// Runs on import.
registerKinds(pieces);
