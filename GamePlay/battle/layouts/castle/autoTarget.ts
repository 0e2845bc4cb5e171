import type { BattleAgent } from "../../sim/BattleAgent";
import { distance2, inBattleArea } from "../common/moves";
import type { CastleLayout } from "./CastleLayout";

/** Whom the main gun aims at by itself: the pawn that has come nearest, or a building that is nearer to the gun. */
export function findAutoTarget(logic: CastleLayout): BattleAgent | undefined {
  const gun = logic.cannon!;
  let found = logic.nearestPawn ?? logic.pawns.values().next().value;
  const building = nearestBuilding(logic, gun, 99999999);
  if (building && (!found || distance2(gun, building) < distance2(gun, found))) found = building;
  return found && logic.CheckAutoTargetArea(found) ? found : undefined;
}

/** The nearest building that can be chosen within a squared distance. */
export function nearestBuilding(logic: CastleLayout, from: BattleAgent, within2: number): BattleAgent | undefined {
  let nearest: BattleAgent | undefined;
  for (const building of logic.buildings.values()) {
    if (building.hp <= 0 || building.cantBeLock[5]! > 0 || !inBattleArea(building)) continue;
    const away2 = distance2(from, building);
    if (away2 >= within2) continue;
    within2 = away2;
    nearest = building;
  }
  return nearest;
}
