import { BattleAttr, BattleDamageEffType, DAMAGE_FNT_GREEN } from "../../enums";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { BattleBuff, BattleCaster } from "../types";

/** What a periodic hit takes from the caster as it is when the buff is given. */
const snapshot = [
  BattleAttr._breakDef_,
  BattleAttr._crit_,
  BattleAttr._final_critDamage_,
  BattleAttr._final_skillDemageInc_,
  BattleAttr._final_skillfDemageInc_,
  BattleAttr._blood_,
  BattleAttr._final_modeDemageInc_,
  BattleAttr._Kill_base_,
];

/** Works out what a buff does at every interval. A buff from nobody is its holder's own. */
export function setPeriodic(buff: BattleBuff, giver: BattleCaster | undefined, L: number): void {
  const { D, target, count } = buff;
  buff.caster ??= target;
  const caster = giver ?? target;
  const attack = caster.attr[BattleAttr._final_atk_]!;
  const attr = buff.ownAttr();
  const value = D.val![0] + D.val![1] * L;
  const heals = D.dk! >= 4;
  const by = heals ? D.dk! - 3 : D.dk!;
  const amount =
    by === 1
      ? (count * 0.01 * value * attack) | 0
      : by === 2
        ? count * Math.floor(0.01 * value * target.maxhp)
        : (count * value) | 0;

  let cap = 0;
  if (D.xz) {
    const share = D.xz[1] + D.xz[2] * L;
    cap = D.xz[0] === 1 ? (attack * share * 0.01) | 0 : Math.floor(caster.maxhp * share * 0.01);
  }
  cap ||= Infinity;
  if (heals) {
    buff.calculateType = 2;
    attr[BattleAttr._final_atk_] = amount;
    // The cap is put on the bonus, not on the amount.
    attr[BattleAttr._heal_] = Math.min(cap, caster.attr[BattleAttr._heal_]!);
  } else {
    attr[BattleAttr._final_atk_] = Math.min(cap, amount);
    for (const i of snapshot) attr[i] = caster.attr[i]!;
  }
}

export function DoDot(logic: BattleLogic_Skill, buff: BattleBuff): void {
  if (buff.calculateType === 2) logic.roleBeHealed(buff, buff.target, DAMAGE_FNT_GREEN);
  else logic.attackTarget(buff, buff.target, BattleDamageEffType.DotDamage, buff.D);
}
