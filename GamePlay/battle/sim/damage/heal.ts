import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { LOG_HEAL } from "../battleLog";
import { BattleAttr, BattleDamageEffType } from "../enums";
import { type BattleCaster, BattleHit } from "../skill/types";
import { addAgentHeal } from "./counters";
import { healAmount } from "./formulas";

/** Heals by the record's attack, which heal bonuses of both sides raise. */
export function heal(
  logic: BattleLogic_Calculation,
  record: BattleHit,
  target: BattleAgent,
  font: number,
  D: object | undefined,
): void {
  const { attr, caster } = record;
  const amount = healAmount(attr[BattleAttr._final_atk_]!, attr[BattleAttr._heal_]!, target.attr);
  if (!(amount > 0)) return;
  healHp(logic, record, target, amount, font);
  logic.addBattleLog(record, target, amount, LOG_HEAL, D);
  // Measured after the heal, so that one that leaves little missing also counts as more than was needed.
  const over = amount - (target.maxhp - target.hp);
  if (over > 0 && caster && !caster.isPlayer) logic.invokeSkill(35, caster, target, D, false, over);
  logic.invokeSkill(27, target, record, 2);
}

/** The healer is credited with the whole amount, also with what the target had no room for. */
export function healHp(
  logic: BattleLogic_Calculation,
  healer: BattleCaster | BattleHit,
  target: BattleAgent,
  amount: number,
  font: number,
): void {
  const credited = healer instanceof BattleHit ? healer.caster : healer;
  if (credited) addAgentHeal(logic, credited, amount);
  target.hp = Math.min(target.hp + amount, target.maxhp);
  logic.addDamageRow(target, amount, font, BattleDamageEffType.Other);
  logic.showHp(target);
}
