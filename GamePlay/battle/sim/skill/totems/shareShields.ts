/*
 * Pools a shield for a group of agents and later pays out what is left of it. The pool lies in
 * logic.shareShield under a fresh id; the targets and the totem keep that id, so settling can find
 * it from the totem. Settling runs when the totem ends, and its payouts go through the ordinary
 * heal and buff calls.
 */
import { BattleAttr, DAMAGE_FNT_GREEN } from "../../enums";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { BattleTotem } from "../types";

const parameters = ({ D }: BattleTotem) => D.dkEx1 ?? [1, 100];

/** Puts the targets under one more shield that they share. */
export function shareShield(logic: BattleLogic_Skill, totem: BattleTotem, targets: readonly BattleAgent[]): void {
  const [by, percent, step = 0, taken = 0] = parameters(totem);
  // Taken from the agents' ids, so that those who come later get higher ones.
  const id = logic.GenID();
  let total = 0;
  for (const target of targets) {
    if (by === 1) total += target.maxhp;
    (target.shareShields ??= new Map()).set(id, taken);
  }
  // Two targets with 1000 maximum hit points each and parameters [1, 10] give floor(2000 * 0.01 *
  // 10) = 200 for both together; step adds percent by level.
  const shield = Math.floor(total * 0.01 * (percent + step * totem.lv));
  const under = new Map(targets.map((target) => [target.id, target]));
  logic.shareShield.set(id, { shield, targets: under, tick: 0, D: undefined, totem });
  totem.shareShield.add(id);
  if (totem.caster?.isPlayer) logic.addAgentShield(totem.caster, shield);
}

/** Gives what is left of a totem's shields to those who stood under them. */
export function settleShareShields(logic: BattleLogic_Skill, totem: BattleTotem): void {
  const cast = logic.countPlayerDamage.get(totem.sourceId!);
  const skill = cast && logic.playerSkills[totem.camp]![cast.id];
  const [, , , , rest, buff] = parameters(totem);
  for (const id of totem.shareShield) {
    const record = logic.shareShield.get(id);
    if (!record) continue;
    const { shield, targets } = record;
    if (shield > 0 && targets.size) {
      const share = Math.floor(shield / targets.size);
      for (const target of targets.values())
        if (rest === 1) {
          // The heal is handed over in the totem's attributes, so both are written before the
          // call.
          totem.attr[BattleAttr._final_atk_] = share;
          totem.attr[BattleAttr._heal_] = logic.totalAttr[totem.camp]![BattleAttr._heal_]!;
          logic.roleBeHealed(totem, target, DAMAGE_FNT_GREEN);
          if (skill) skill.healCount += share;
        } else if (rest === 2) {
          logic.CreateBuff(totem.caster, target, buff!, 1, share, 1);
          if (skill) skill.shieldCount += share;
        }
    }
    logic.shareShield.delete(id);
  }
  // Emptied so that a second settling would find no id to pay out again.
  totem.shareShield.clear();
  logic.shieldEnable[totem.camp] = false;
}
