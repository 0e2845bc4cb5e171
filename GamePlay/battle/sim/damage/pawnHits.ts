// Blows on pawns and buildings by attackers of any kind. The draws and the order of the triggers decide replays.
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { type Attacker, ownerOf } from "../BattleLogic_Main";
import { LOG_SHIELD } from "../battleLog";
import { BattleDamageEffType, DAMAGE_FNT_BLUE_GREEN, DAMAGE_FNT_RED, DAMAGE_FNT_YELLOW } from "../enums";
import { absorbAll, absorbByShareShields, feedShareShields, share } from "./absorb";
import { addAgentDamage } from "./counters";
import { drainOrThorns } from "./drain";
import { FIXED, hitAmount, SHIELDS_ONLY } from "./formulas";
import { dodged, hurtTriggers, immune, refreshHurt, rollCrit, tellWatchers } from "./rolls";

/**
 * Rolls the critical hit first, because the amount depends on it, then hands over to `damagePawn`.
 * Both the roll and the later dodge draw from the battle's random numbers, so swapping them would
 * change the outcome.
 */
export function hitPawn(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  target: BattleAgent,
  effect: BattleDamageEffType,
  D: object | undefined,
  pro: number,
  font: number,
): boolean {
  // A target already down costs no random draw.
  if (target.hp <= 0) return false;
  const crit = rollCrit(logic, attacker, target);
  const amount = hitAmount(attacker, target.attr, crit, pro);
  // A blow that works out at 0 or less still counts as 1.
  return damagePawn(logic, attacker, target, amount <= 0 ? 1 : amount, crit, effect, D, font);
}

/** True when the pawn died. Its number shows the whole blow, also what shields and partners took. */
export function damagePawn(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  target: BattleAgent,
  amount: number,
  crit: boolean,
  effect: BattleDamageEffType,
  D: object | undefined,
  font: number,
): boolean {
  // Shared shields come before immunity, and both before the dodge draw. A blow stopped by either
  // uses no random number for dodging.
  if (absorbByShareShields(logic, target, amount, D) || immune(logic, target)) return false;
  if (dodged(logic, attacker, target, effect)) return false;
  const owner = ownerOf(attacker);
  if (owner) {
    // The attacker is credited with the whole blow, before shields, partners or the target's
    // remaining hit points cut it down.
    feedShareShields(logic, owner, amount);
    addAgentDamage(logic, owner, amount, target);
  }

  let left = absorbAll(logic, target, amount);
  // This kind stops after the shields: no hit points are lost, and the triggers get a loss of 0.
  if (attacker.hurtType === SHIELDS_ONLY) {
    if (owner) hitTriggers(logic, owner, target, crit, effect, D, 0);
    logic.showHp(target);
    logic.addDamageRow(target, amount, DAMAGE_FNT_BLUE_GREEN, effect, D);
    logic.dispelBuffByType(target, 2);
    logic.addBattleLog(attacker, target, 0, LOG_SHIELD, D, amount - left);
    return false;
  }
  // A part that already comes from sharing is not shared again, which keeps partners from passing
  // it back and forth.
  if (target.shareDamage?.size && effect !== BattleDamageEffType.ShareDamage) {
    const own = shareHit(logic, attacker, target, left, D, font);
    if (own === undefined) return false;
    left = own;
  }

  // A blow of 300 with 120 absorbed leaves 180. Against 100 hit points, 100 are lost, 300 are
  // shown, and the log notes the other 200.
  const lost = Math.min(left, target.hp);
  target.hp -= lost;
  // The battle-wide sum must fall by exactly what this target lost, so it takes the capped value.
  logic.pawnHp -= lost;
  refreshHurt(logic, target);
  target.hurtTick = logic.tick;
  if (owner) owner.dTarget = target;
  logic.showHp(target);
  logic.addDamageRow(target, amount, hitFont(attacker, crit, font), effect, D);
  logic.addBattleLog(attacker, target, lost, effect, D, amount - lost);
  drainOrThorns(logic, attacker, owner, target, lost);

  // Taken before the triggers, since skills may change the hit points. It decides whether the
  // death skills run at all.
  const dead = target.hp <= 0;
  if (owner) hitTriggers(logic, owner, target, crit, effect, D, lost);
  if (target.boss) tellWatchers(logic, target, owner, lost);
  hurtTriggers(logic, target, owner, lost);
  return dead && dies(logic, target, owner);
}

/** What is left of a blow after those who share it. */
export function shareHit(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  target: BattleAgent,
  amount: number,
  D: object | undefined,
  font: number,
): number | undefined {
  // Each partner's part goes out as a blow of its own through the callback, with the same
  // attacker. The callers stop when the answer is undefined.
  return share(logic, target, amount, (partner, part) => logic.shareDamageAttack(attacker, partner, part, D, font));
}

/** The attacker's skills for a critical blow and for damage dealt. */
export function hitTriggers(
  logic: BattleLogic_Calculation,
  owner: BattleAgent,
  target: BattleAgent,
  crit: boolean,
  effect: BattleDamageEffType,
  D: object | undefined,
  lost: number,
): void {
  // The critical trigger comes before the one for damage dealt, and damage over time does not
  // raise the second.
  if (crit) logic.invokeSkill(10, owner, target);
  if (effect !== BattleDamageEffType.DotDamage) logic.invokeSkill(11, owner, target, D, undefined, lost);
}

/** The target's last skills run before its death is certain. */
export function dies(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  owner: BattleAgent | undefined,
  lost?: number,
): boolean {
  // Skill event 5 may bring the target back above 0. Then the answer is false and neither the
  // owner's event 14 nor event 15 is raised.
  logic.invokeSkill(5, target, owner, undefined, true, lost);
  if (target.hp > 0) return false;
  if (owner) logic.invokeSkill(14, owner, target);
  logic.invokeSkill(15, undefined, target);
  return true;
}

/**
 * The fixed kind is tested first and so wins over a critical hit, which in turn wins over
 * `calculateType` 1. The caller's font is the last resort.
 */
export function hitFont(attacker: Attacker, crit: boolean, font: number): number {
  if (attacker.hurtType === FIXED) return DAMAGE_FNT_BLUE_GREEN;
  if (crit) return DAMAGE_FNT_RED;
  return attacker.calculateType === 1 ? DAMAGE_FNT_YELLOW : font;
}
