// Blows on heroes by attackers of any kind. The draws and the order of the triggers decide replays.
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { type Attacker, ownerOf } from "../BattleLogic_Main";
import { LOG_SHIELD } from "../battleLog";
import { BattleDamageEffType, DAMAGE_FNT_BLUE_GREEN } from "../enums";
import { absorb, absorbByShareShields, feedShareShields } from "./absorb";
import { addAgentDamage, addAgentHurt } from "./counters";
import { drainOrThorns } from "./drain";
import { hitAmount, SHIELDS_ONLY } from "./formulas";
import { dies, hitFont, hitTriggers, shareHit } from "./pawnHits";
import { dodged, hurtTriggers, immune, refreshHurt, rollCrit, showShielded, tellWatchers } from "./rolls";

export function hitHero(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  target: BattleAgent,
  effect: BattleDamageEffType,
  D: object | undefined,
  pro: number,
  font: number,
): boolean {
  // Leaving before the roll matters: a target already down must not use up a random draw.
  if (target.hp <= 0) return false;
  const crit = rollCrit(logic, attacker, target);
  const amount = hitAmount(attacker, target.attr, crit, pro);
  return damageHero(logic, attacker, target, amount, attacker.igShieldPro, crit, effect, D, font);
}

/** True when the hero died. Its number shows the hit points lost. */
export function damageHero(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  target: BattleAgent,
  amount: number,
  pierce: number,
  crit: boolean,
  effect: BattleDamageEffType,
  D: object | undefined,
  font: number,
): boolean {
  // `pierce` is in percent. A blow of 1000 with 30 gives 300 that passes shields and armour and
  // 700 that they can stop.
  const piercing = Math.floor(amount * pierce * 0.01);
  let stopped = amount - piercing;
  if (target.shareShields?.size) {
    // Rounding can leave nothing to stop, yet the shared shields are still offered 1 point.
    if (stopped <= 0) stopped = 1;
    if (absorbByShareShields(logic, target, stopped, D)) {
      // The shared shields took the stoppable part. Without a piercing part the blow ends before
      // immunity and the dodge draw.
      stopped = 0;
      if (piercing <= 0) return false;
    }
  }
  if (immune(logic, target) || dodged(logic, attacker, target, effect)) return false;

  // Lifts a blow of 0 or less to a total of exactly 1.
  if (piercing + stopped <= 0) stopped = 1 - piercing;
  // The total is fixed before the target's own shields and armour, so the counters of both sides
  // include what those absorb.
  const total = piercing + stopped;
  const owner = ownerOf(attacker);
  if (owner) {
    feedShareShields(logic, owner, total);
    addAgentDamage(logic, owner, total, target);
  }
  addAgentHurt(logic, target, total, owner);
  stopped = absorb(logic, target, target.shields, stopped);
  // Armour gets only what the shields let through, and is not asked when nothing remains.
  if (piercing + stopped > 0) stopped = absorb(logic, target, target.armors, stopped);
  let left = piercing + stopped;
  if (owner) owner.dTarget = target;

  // This kind ends here without touching hit points. The row and the log carry `total - left`, the
  // part that shields and armour took.
  if (attacker.hurtType === SHIELDS_ONLY) {
    if (owner) hitTriggers(logic, owner, target, crit, effect, D, 0);
    logic.showHp(target);
    logic.addDamageRow(target, total - left, DAMAGE_FNT_BLUE_GREEN, effect, D, owner?.pawnType);
    logic.dispelBuffByType(target, 2);
    logic.addBattleLog(attacker, target, 0, LOG_SHIELD, D, total - left);
    return false;
  }
  let shared = false;
  // Parts of a shared blow arrive marked as ShareDamage and are not split again, otherwise
  // partners could pass them back and forth.
  if (target.shareDamage?.size && effect !== BattleDamageEffType.ShareDamage) {
    const own = shareHit(logic, attacker, target, left, D, font);
    if (own === undefined) return false;
    // Remembers that partners took something, so that an own part of 0 is not shown as shielded.
    shared = own < left;
    left = own;
  }

  // Total 500 with 200 absorbed leaves 300. Against 250 hit points, 250 are lost and the log's
  // last figure is also 250: absorbed and surplus points together.
  const lost = Math.min(left, target.hp);
  if (lost > 0) {
    target.hp -= lost;
    logic.showHp(target);
    logic.addDamageRow(target, lost, hitFont(attacker, crit, font), effect, D, owner?.pawnType);
    refreshHurt(logic, target);
  } else if (lost === 0 && !shared) showShielded(logic, target);
  logic.addBattleLog(attacker, target, lost, effect, D, total - lost);
  drainOrThorns(logic, attacker, owner, target, lost);

  // Noted before the triggers, which may change hit points. A hero brought to 0 by this blow still
  // goes through `dies`, which looks at its hit points again.
  const dead = target.hp <= 0;
  if (owner) hitTriggers(logic, owner, target, crit, effect, D, lost);
  tellWatchers(logic, target, owner, lost);
  hurtTriggers(logic, target, owner, lost);
  logic.invokeSkill(31, target, owner, undefined, true, lost);
  return dead && dies(logic, target, owner, lost);
}
