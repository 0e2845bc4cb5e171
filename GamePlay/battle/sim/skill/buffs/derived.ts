import { AttrLength, BattleAgentType, BattleAttackType, BattleAttr } from "../../enums";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";

/** The derived values that a change of attributes touches, a bit each. */
const ATTACK = 1;
const CRIT = 2;
const INC = 4;
const DEC = 8;
const FINAL_INC = 16;
const FINAL_DEC = 32;
const ATTACK_SPEED = 64;
const SPEED = 128;
const COOLDOWN = 256;
const PVE_INC = 512;
const PVE_DEC = 1024;
const PVP_INC = 2048;
const PVP_DEC = 4096;

/** By attribute. */
export const touchedBy = new Uint16Array(AttrLength);
for (const [bit, ...attributes] of [
  // A change of the attack itself does not recompute it.
  [ATTACK, BattleAttr._atk_apro_],
  [CRIT, BattleAttr._critDamage_],
  [INC, BattleAttr._demageInc_, BattleAttr._atkDemageInc_, BattleAttr._skillDemageInc_],
  [DEC, BattleAttr._demageDec_, BattleAttr._atkDemageDec_, BattleAttr._skillDemageDec_],
  [FINAL_INC, BattleAttr._fDamageInc_, BattleAttr._atkFDamageInc_, BattleAttr._skillFDamageInc_],
  [FINAL_DEC, BattleAttr._fDamageDec_, BattleAttr._atkFDamageDec_, BattleAttr._skillFDamageDec_],
  [ATTACK_SPEED, BattleAttr._atkSpeed_base_, BattleAttr._atkSpeed_pro_],
  [SPEED, BattleAttr._speed_base_, BattleAttr._speed_pro_],
  [COOLDOWN, BattleAttr._CDInc_],
  [PVE_INC, BattleAttr._DPveInc_],
  [PVE_DEC, BattleAttr._DPveDec_],
  [PVP_INC, BattleAttr._DPvpInc_],
  [PVP_DEC, BattleAttr._DPvpDec_],
] as const)
  for (const attribute of attributes) touchedBy[attribute]! |= bit;

/** Recomputes what the changed attributes touch. */
export function updateDerived(logic: BattleLogic_Skill, agent: BattleAgent, touched: number): void {
  if (!touched) return;
  const a = agent.attr;
  if (touched & ATTACK)
    a[BattleAttr._final_atk_] =
      (a[BattleAttr._atk_]! * (1 + 0.001 * a[BattleAttr._atk_apro_]!) * (1 + 0.001 * a[BattleAttr._AtkInc_]!)) | 0;
  if (touched & CRIT) a[BattleAttr._final_critDamage_] = 2 + 0.001 * a[BattleAttr._critDamage_]!;
  if (touched & INC) {
    a[BattleAttr._final_atkDemageInc_] = 1 + 0.001 * (a[BattleAttr._demageInc_]! + a[BattleAttr._atkDemageInc_]!);
    a[BattleAttr._final_skillDemageInc_] = 1 + 0.001 * (a[BattleAttr._demageInc_]! + a[BattleAttr._skillDemageInc_]!);
  }
  if (touched & DEC) {
    a[BattleAttr._final_atkDemageDec_] = 1 / (1 + 0.001 * (a[BattleAttr._demageDec_]! + a[BattleAttr._atkDemageDec_]!));
    a[BattleAttr._final_skillDemageDec_] =
      1 / (1 + 0.001 * (a[BattleAttr._demageDec_]! + a[BattleAttr._skillDemageDec_]!));
  }
  if (touched & FINAL_INC) {
    a[BattleAttr._final_atkfDemageInc_] = a[BattleAttr._fDamageInc_]! + a[BattleAttr._atkFDamageInc_]!;
    a[BattleAttr._final_skillfDemageInc_] = a[BattleAttr._fDamageInc_]! + a[BattleAttr._skillFDamageInc_]!;
  }
  if (touched & FINAL_DEC) {
    a[BattleAttr._final_atkfDemageDec_] = a[BattleAttr._fDamageDec_]! + a[BattleAttr._atkFDamageDec_]!;
    a[BattleAttr._final_skillfDemageDec_] = a[BattleAttr._fDamageDec_]! + a[BattleAttr._skillFDamageDec_]!;
  }
  if (touched & ATTACK_SPEED) restartAttack(agent, logic.tick);
  if (touched & SPEED && !(agent.type === BattleAgentType.Hero && agent.atkType === BattleAttackType.Range)) {
    const speed = (a[BattleAttr._speed_base_]! / 30) * 0.01 * (1 + 0.001 * a[BattleAttr._speed_pro_]!);
    agent.speed = Math.max(0, speed);
  }
  // Cooldowns are lost: a reduction that changes during the battle has no level to be worked out by.
  if (touched & COOLDOWN)
    for (const skill of agent.skills.values()) {
      skill.cdPre = skill.D.cdPre ? Number.NaN : 0;
      skill.checkT = Number.NaN;
    }
  if (logic.PVE) {
    if (touched & PVE_INC) a[BattleAttr._final_modeDemageInc_] = a[BattleAttr._DPveInc_]!;
    else if (touched & PVE_DEC) a[BattleAttr._final_modeDemageDec_] = a[BattleAttr._DPveDec_]!;
  } else if (logic.PVP) {
    if (touched & PVP_INC) a[BattleAttr._final_modeDemageInc_] = a[BattleAttr._DPvpInc_]!;
    else if (touched & PVP_DEC) a[BattleAttr._final_modeDemageDec_] = a[BattleAttr._DPvpDec_]!;
  }
}

/** The attack under way starts over at its new speed. */
function restartAttack(agent: BattleAgent, now: number): void {
  const { attr } = agent;
  const rate = 0.01 * attr[BattleAttr._atkSpeed_base_]! * (1 + 0.001 * attr[BattleAttr._atkSpeed_pro_]!);
  agent.atkDur = 1000 / (rate <= 0 ? 0.001 : rate);
  agent.hitDur = agent.hitPro.map((share) => (share * agent.atkDur) | 0);
  agent.atkHitTime = now + agent.hitDur[0]!;
  agent.atkEndTime = now + agent.atkDur;
}
