// What takes damage in place of the one who is hit.
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { BattleDamageEffType, DAMAGE_CHAR_SHIELD, DAMAGE_FNT_CHAR } from "../enums";

/** Uses up shields or armours in the order they came; returns what they leave of the blow. */
export function absorb(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  shields: Map<number, number> | undefined,
  amount: number,
): number {
  if (!shields?.size) return amount;
  for (const buff of shields.keys()) {
    const shield = shields.get(buff)!;
    if (amount >= shield) logic.RemoveBuffByID(target, buff);
    else shields.set(buff, shield - amount);
    if (amount <= shield) return 0;
    amount -= shield;
  }
  return amount;
}

/** Shields first, then armours. */
export function absorbAll(logic: BattleLogic_Calculation, target: BattleAgent, amount: number): number {
  const left = absorb(logic, target, target.shields, amount);
  return left > 0 ? absorb(logic, target, target.armors, left) : left;
}

/**
 * Lets the share shields over an agent take a blow; true when one did, and then it took all of it. One skill drains a
 * share shield once in a tick, however many stand under it.
 */
export function absorbByShareShields(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  amount: number,
  D: object | undefined,
): boolean {
  if (!target.shareShields?.size) return false;
  let touched = false;
  for (const id of logic.shareShield.keys()) {
    const record = logic.shareShield.get(id)!;
    if (!record.targets.has(target.id)) continue;
    if (record.tick === logic.tick && D && record.D === D) return true;
    record.tick = logic.tick;
    record.D = D;
    touched = true;
    if (amount > record.shield) {
      amount -= record.shield;
      logic.RemoveShareShield(id);
    } else {
      record.shield -= amount;
      break;
    }
  }
  if (touched) logic.addDamageRow(target, DAMAGE_CHAR_SHIELD, DAMAGE_FNT_CHAR, BattleDamageEffType.Other);
  return touched;
}

/** A part of what an agent deals goes into the share shields it feeds. */
export function feedShareShields(logic: BattleLogic_Calculation, owner: BattleAgent, amount: number): void {
  if (!owner.shareShields) return;
  for (const [id, percent] of owner.shareShields) {
    const record = logic.shareShield.get(id);
    if (record && percent > 0) record.shield += Math.floor(amount * percent * 0.01);
  }
}

/**
 * Passes parts of a blow on to the partners who share it, each taking its percent of what the others left. Returns
 * what is left, or nothing when they took the whole blow.
 */
export function share(
  logic: BattleLogic_Calculation,
  target: BattleAgent,
  amount: number,
  deal: (partner: BattleAgent, part: number) => void,
): number | undefined {
  const partners = target.shareDamage!;
  for (const [id, percent] of partners) {
    const partner = logic.agents.get(id);
    if (!partner || partner.hp <= 0) {
      partners.delete(id);
      continue;
    }
    const part = Math.floor(amount * percent * 0.01);
    if (part <= 0) continue;
    deal(partner, part);
    amount -= part;
    if (amount <= 0) return undefined;
  }
  return amount;
}
