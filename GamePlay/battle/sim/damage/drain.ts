/*
 * Settles what flows back to the attacking agent after a blow. One signed share, blood minus
 * thorns in per mille of the hit points lost, picks either healing or hurt, so a blow does not
 * cause both. The damage routines call it after the target's hit points have dropped and before
 * the attacker's own triggers run.
 */
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import type { Attacker } from "../BattleLogic_Main";
import { LOG_DRAIN, LOG_THORNS } from "../battleLog";
import { BattleAttr, BattleDamageEffType, DAMAGE_FNT_GREEN, DAMAGE_FNT_YELLOW } from "../enums";
import { addAgentDamage, addAgentHeal, addAgentHurt } from "./counters";
import { healAmount } from "./formulas";

/** The attacker drinks from what the target lost, or is hurt by the target's thorns. */
export function drainOrThorns(
  logic: BattleLogic_Calculation,
  attacker: Attacker,
  owner: BattleAgent | undefined,
  target: BattleAgent,
  lost: number,
): void {
  const share = attacker.attr[BattleAttr._blood_]! - target.attr[BattleAttr._thorns_]!;
  if (!owner || !share) return;
  if (share > 0) {
    // With 500 lost and a share of 120 the base is 60, which the owner's own _beHeal_ may still
    // change.
    const heal = healAmount(Math.floor(lost * share * 0.001), 0, attacker.attr);
    if (heal <= 0) return;
    addAgentHeal(logic, owner, heal);
    owner.hp = Math.min(owner.hp + heal, owner.maxhp);
    logic.addDamageRow(owner, heal, DAMAGE_FNT_GREEN, BattleDamageEffType.Other);
    logic.showHp(owner);
    logic.addBattleLog(owner, owner, heal, LOG_DRAIN);
    logic.invokeSkill(27, owner, target, 3);
  } else {
    // With 500 lost and a share of -50 the owner loses 25, capped so that its hit points stop at
    // 0.
    const hurt = Math.min(Math.floor(lost * -share * 0.001), owner.hp);
    if (hurt <= 0) return;
    owner.hp -= hurt;
    addAgentDamage(logic, target, hurt, owner);
    addAgentHurt(logic, owner, hurt, target);
    logic.addDamageRow(owner, hurt, DAMAGE_FNT_YELLOW, BattleDamageEffType.Other);
    logic.showHp(owner);
    logic.addBattleLog(target, owner, hurt, LOG_THORNS);
    if (owner.hp <= 0) logic.OnRoleDie(owner, target);
  }
}
