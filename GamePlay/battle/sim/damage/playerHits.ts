// Blows by player skills and their totems: no critical hits, no thorns, and dodged whatever the attacker's hit.
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import type { PlayerDamageSource } from "../BattleLogic_Main";
import { BattleDamageEffType } from "../enums";
import { absorbAll, absorbByShareShields, share } from "./absorb";
import { addAgentHurt } from "./counters";
import { playerAmount } from "./formulas";
import { dodged, hurtTriggers, immune, refreshHurt, showShielded, tellWatchers } from "./rolls";

/**
 * Works out a player skill's blow from the averaged attributes of the opposing side: `3 - camp`
 * turns camp 1 into 2 and 2 into 1. With kind 1, a base of 1000 against a defence of 500 gives
 * 500.
 */
export function playerHitAmount(
  logic: BattleLogic_Calculation,
  base: number,
  target: BattleAgent,
  source: PlayerDamageSource | undefined,
): number {
  // Sources whose record has no `hk1` get no kind, so the formula with the side's _tDamageInc_
  // applies.
  const kind = source && "hk1" in source.D ? source.D.hk1 : undefined;
  return playerAmount(base, target.attr, logic.totalAttr[(3 - target.camp) as 1 | 2], kind, 1);
}

/**
 * Takes an amount already worked out. The order matches blows by agents: shared shields, immunity,
 * dodge, own shields, partners, then hit points.
 */
export function damagePawnByPlayer(
  logic: BattleLogic_Calculation,
  amount: number,
  target: BattleAgent,
  effect: BattleDamageEffType,
  source: PlayerDamageSource | undefined,
  font: number,
): boolean {
  const D = source?.D;
  if (absorbByShareShields(logic, target, amount, D) || immune(logic, target)) return false;
  // No attacker is passed, so the target's dodge counts in full with no hit value taken off.
  if (dodged(logic, undefined, target, effect)) return false;
  let left = absorbAll(logic, target, amount);
  let lost = 0;
  if (left > 0) {
    const own = sharePlayerHit(logic, left, target, effect, source, font);
    if (own === undefined) return false;
    left = own;
    // Only hit points that were there can be lost, and the sum over all pawns falls by the same
    // number.
    lost = Math.min(left, target.hp);
    target.hp -= lost;
    logic.pawnHp -= lost;
    logic.showHp(target);
    logic.addDamageRow(target, amount, font, effect, D);
  } else showShielded(logic, target);

  logic.addBattleLog(undefined, target, lost, effect, D, amount - lost);
  // The skill is credited with the whole amount, even when shields took all of it.
  if (source) source.damageCount += amount;
  addAgentHurt(logic, target, amount);
  refreshHurt(logic, target);
  target.hurtTick = logic.tick;

  const dead = target.hp <= 0;
  if (target.boss) tellWatchers(logic, target, undefined, lost);
  hurtTriggers(logic, target, undefined, lost);
  return dead && diesByPlayer(logic, target);
}

/**
 * Differs from the pawn's version in what it shows: the number is what shields left, before
 * partners take their parts.
 */
export function damageHeroByPlayer(
  logic: BattleLogic_Calculation,
  amount: number,
  target: BattleAgent,
  effect: BattleDamageEffType,
  source: PlayerDamageSource | undefined,
  font: number,
): boolean {
  const D = source?.D;
  if (target.shareShields?.size) {
    // Shared shields are offered at least 1 point, so a blow of 0 can still be absorbed by them.
    if (amount <= 0) amount = 1;
    if (absorbByShareShields(logic, target, amount, D)) return false;
  }
  if (immune(logic, target) || dodged(logic, undefined, target, effect)) return false;
  const left = absorbAll(logic, target, amount);
  let lost = 0;
  if (left === 0) showShielded(logic, target);
  else {
    logic.showHp(target);
    logic.addDamageRow(target, left, font, effect, D);
    const own = sharePlayerHit(logic, left, target, effect, source, font);
    if (own === undefined) return false;
    // Once something passes the shields, a hero with hit points loses at least 1, even if partners
    // took the whole rest. With 40 left and an own part of 0 it loses 1.
    lost = Math.min(Math.max(own, 1), target.hp);
    target.hp -= lost;
  }

  logic.addBattleLog(undefined, target, lost, effect, D, amount - lost);
  if (source) source.damageCount += amount;
  addAgentHurt(logic, target, amount);
  refreshHurt(logic, target);

  // Remembered before the watchers and the hero's own skills run, as these may change its hit
  // points.
  const dead = target.hp <= 0;
  tellWatchers(logic, target, undefined, lost);
  hurtTriggers(logic, target, undefined, lost);
  logic.invokeSkill(31, target, undefined, undefined, true, lost);
  return dead && diesByPlayer(logic, target, lost);
}

/** What is left of a blow after those who share it. */
function sharePlayerHit(
  logic: BattleLogic_Calculation,
  amount: number,
  target: BattleAgent,
  effect: BattleDamageEffType,
  source: PlayerDamageSource | undefined,
  font: number,
): number | undefined {
  // With no partners, or for a part that was itself shared out, the amount comes back unchanged.
  if (!target.shareDamage?.size || effect === BattleDamageEffType.ShareDamage) return amount;
  // Parts are sent on marked as ShareDamage. That mark keeps them from being split again and from
  // being dodged.
  return share(logic, target, amount, (partner, part) =>
    logic.shareDamageAttackPlayer(part, partner, BattleDamageEffType.ShareDamage, source, font),
  );
}

/**
 * Gives the target's event 5 a last chance to restore hit points, then reads them again. With no
 * owning agent, no skill is told of a kill here.
 */
function diesByPlayer(logic: BattleLogic_Calculation, target: BattleAgent, lost?: number): boolean {
  logic.invokeSkill(5, target, undefined, undefined, true, lost);
  return target.hp <= 0;
}
