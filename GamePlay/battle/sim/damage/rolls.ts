import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import type { Attacker } from "../BattleLogic_Main";
import {
  BattleAttr,
  BattleDamageEffType,
  DAMAGE_CHAR_DODGE,
  DAMAGE_CHAR_IMMUNE,
  DAMAGE_CHAR_SHIELD,
  DAMAGE_FNT_CHAR,
} from "../enums";
import { FIXED } from "./formulas";

/** Draws only when there is a chance. */
export function rollCrit(logic: BattleLogic_Calculation, attacker: Attacker, target: BattleAgent): boolean {
  const chance = attacker.attr[BattleAttr._crit_]! - target.attr[BattleAttr._antiCrit_]!;
  return attacker.hurtType !== FIXED && chance > 0 && logic.randomN(1000) <= chance;
}

/** Draws for every blow that can be dodged, whatever the chance. Parts of a shared blow cannot. */
export function dodged(
  logic: BattleLogic_Calculation,
  attacker: Attacker | undefined,
  target: BattleAgent,
  effect: BattleDamageEffType,
): boolean {
  if (effect === BattleDamageEffType.ShareDamage || attacker?.hurtType === FIXED) return false;
  const hit = attacker ? attacker.attr[BattleAttr._hit_]! : 0;
  if (!(logic.randomN(1000) <= target.attr[BattleAttr._dodge_]! - hit)) return false;
  showChar(logic, target, DAMAGE_CHAR_DODGE);
  logic.invokeSkill(9, target);
  return true;
}

/** Nothing hurts an agent that cannot die. */
export function immune(logic: BattleLogic_Calculation, target: BattleAgent): boolean {
  if (!target.cantDie) return false;
  logic.dispelBuffByType(target, 2);
  showChar(logic, target, DAMAGE_CHAR_IMMUNE);
  return true;
}

/** Shields took all of a blow. */
export function showShielded(logic: BattleLogic_Calculation, target: BattleAgent): void {
  showChar(logic, target, DAMAGE_CHAR_SHIELD);
  logic.showHp(target);
}

function showChar(logic: BattleLogic_Calculation, target: BattleAgent, char: number): void {
  logic.addDamageRow(target, char, DAMAGE_FNT_CHAR, BattleDamageEffType.Other);
}

/** What buffs do when their holder lost hit points. */
export function refreshHurt(logic: BattleLogic_Calculation, target: BattleAgent): void {
  logic.dispelBuffByType(target, 2);
  logic.dispelBuffByType(target, 4);
  logic.RefreshBuffEffect(target, 3);
}

/** Tells the target's own skills of the damage; those of its last moment may still save it. */
export function hurtTriggers(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  owner: BattleAgent | undefined,
  damage: number,
): void {
  logic.invokeSkill(23, target, owner, damage);
  logic.invokeSkill(24, target, owner, damage);
}

/** Lets skills that watch a hero's or a boss's hit points know; the record is made only for them. */
export function tellWatchers(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  owner: BattleAgent | undefined,
  damage: number,
): void {
  if (logic.skillTab[18]) logic.invokeSkill(18, undefined, owner, { damage, target });
}
