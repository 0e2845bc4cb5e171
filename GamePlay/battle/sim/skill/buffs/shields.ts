import type { SkillBuff } from "#content/tables/skills/skillBuff";
import { BattleAttr, BattleDamageEffType, DAMAGE_FNT_BLUE } from "../../enums";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { BattleCaster, BuffSource } from "../types";

/** All that would absorb damage of the agent's. */
export function GetTargetShield({ shields, armors }: BattleAgent): number {
  let sum = 0;
  if (shields) for (const left of shields.values()) sum += left;
  if (armors) for (const left of armors.values()) sum += left;
  return sum;
}

/** Size of the shield that a buff gives, L being its level - 1. */
export function shieldValue(
  caster: BattleCaster,
  holder: BattleAgent,
  { fr, va = [0, 0] }: SkillBuff,
  L: number,
  source: BuffSource | undefined,
): number {
  if (fr === 5) return typeof source === "number" ? Math.floor(source) : 1;
  const by = fr === 1 || fr === 2 ? caster : holder;
  const perMille = va[0] + va[1] * L;
  const bonus = 1 + 0.001 * holder.attr[BattleAttr._shield_]!;
  if (fr === 1 || fr === 3) return (by.attr[BattleAttr._final_atk_]! * perMille * 0.001 * bonus) | 0;
  return Math.floor(by.maxhp * perMille * 0.001 * bonus);
}

/** Sets what a buff's shield holds and shows what came to it. */
export function setShield(
  logic: BattleLogic_Skill,
  caster: BattleCaster | undefined,
  holder: BattleAgent,
  row: SkillBuff,
  left: number,
  added: number,
): void {
  shieldsOf(holder, row).set(row.id, left);
  logic.addDamageRow(holder, added, DAMAGE_FNT_BLUE, BattleDamageEffType.Other);
  logic.showHp(holder);
  if (caster) logic.addAgentShield(caster, added);
}

/** Takes a buff's shield away; returns what was left of it. */
export function takeShield(logic: BattleLogic_Skill, holder: BattleAgent, row: SkillBuff): number {
  const shields = shieldsOf(holder, row);
  const left = shields.get(row.id) ?? 0;
  shields.delete(row.id);
  logic.showHp(holder);
  return left;
}

export function shieldsOf(holder: BattleAgent, { st }: SkillBuff): Map<number, number> {
  if (st === 1) return (holder.armors ??= new Map());
  return (holder.shields ??= new Map());
}

/**
 * Once a second every attribute that follows shields is set anew. Its level is looked for on the holder, which has none,
 * so the attribute is not a number from then on, and every comparison with it fails.
 */
export function UpdateShieldToAttr(logic: BattleLogic_Skill): void {
  for (const { target, D } of logic.shieldToAttr) target.attr[D.attrE![1]] = Number.NaN;
}

/** Removes a share shield that a hit used up; its totem ends with its last one. */
export function RemoveShareShield(logic: BattleLogic_Skill, id: number): void {
  const shield = logic.shareShield.get(id);
  if (!shield) return;
  for (const agent of shield.targets.values()) agent.shareShields?.delete(id);
  const { totem } = shield;
  if (logic.totems.has(totem.id) && totem.shareShield.size <= 1) {
    totem.et = logic.tick;
    logic.UpdateTotems(logic.tick, false, totem);
    logic.shieldEnable[totem.camp] = false;
  }
  logic.shareShield.delete(id);
}
