// Buildings never walk: the ground carries them, and those with an attack shoot at the castle.
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleAttackPriority, BattleAttackState, BattleAttackType, BattleAttr } from "../../sim/enums";
import { drift } from "../castle/pawns";
import { hitByHand, idle, setReach, startAttack } from "../common/attacks";
import { distance2, inBattleArea } from "../common/moves";
import type { Scrolling_Center } from "./Scrolling_Center";

/**
 * All buildings shoot before any is moved, so reach is measured where they stood at the start of
 * the tick. Drift comes last because it can remove a building at the field's edge.
 */
export function updateBuildings(logic: Scrolling_Center, tick: number): void {
  if (!logic.buildings.size) return;
  findTargets(logic);
  for (const building of logic.buildings.values()) attack(logic, building, tick);
  for (const building of logic.buildings.values()) drift(logic, building);
}

/** Buildings that look for a target in the same tick all take the first one's choice. */
function findTargets(logic: Scrolling_Center): void {
  let choice: BattleAgent | undefined;
  for (const building of logic.buildings.values()) {
    // A building keeps its target until attack() drops it; those without attack power never look
    // for one.
    if (building.attr[BattleAttr._final_atk_]! <= 0 || building.target) continue;
    // This replaces the shared choice, so buildings after this one in the same tick take the gun
    // too. With the gun down the choice is cleared, and the hero nearest to this building is
    // sought.
    if (building.atkPriority === BattleAttackPriority.CannonFirst)
      choice = logic.cannon && logic.cannon.hp > 0 ? logic.cannon : undefined;
    choice ??= nearestHero(logic, building);
    building.target = choice;
    if (choice) setReach(building, choice);
  }
}

/**
 * Compares squared distances; of two equally near heroes the first in the map stays chosen.
 * Undefined without heroes.
 */
function nearestHero(logic: Scrolling_Center, building: BattleAgent): BattleAgent | undefined {
  let nearest: BattleAgent | undefined;
  let within2 = 999999;
  for (const hero of logic.heros.values()) {
    const away2 = distance2(building, hero);
    if (away2 >= within2) continue;
    within2 = away2;
    nearest = hero;
  }
  return nearest;
}

/** Skills do not hear of a building's attacks. */
function attack(logic: Scrolling_Center, building: BattleAgent, tick: number): void {
  const target = building.target;
  if (building.atkState !== BattleAttackState.None) {
    // Being held cancels the blow but, unlike with pawns, leaves the target.
    if (building.cantAtk > 0) {
      building.atkState = BattleAttackState.None;
      return;
    }
    if (building.atkState === BattleAttackState.BeforeAttack && tick >= building.atkHitTime) {
      // Set before the blow, so that one attack strikes only once, even if its target has died
      // meanwhile and the blow lapses.
      building.atkState = BattleAttackState.AfterAttack;
      if (target && target.hp > 0) {
        if (building.atkType === BattleAttackType.Melee) hitByHand(logic, building, target);
        else logic.FireBullet(building, target);
        // The blow can cost the building its own life; a dead one must not go back to idle.
        if (building.hp <= 0) return;
      }
    }
    if (tick >= building.atkEndTime) idle(logic, building);
  }
  // Asked again because idle may have just ended the attack, and then the next can begin in this
  // same tick.
  if (building.atkState !== BattleAttackState.None) return;
  // findTargets runs ahead of this, so a new target is chosen in the next tick.
  if (!target || target.hp <= 0) building.target = undefined;
  else if (inBattleArea(building) && distance2(building, target) <= building.atkDis2)
    startAttack(logic, building, target, tick);
}
