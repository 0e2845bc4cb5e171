/*
 * Derives the values that fighting uses from an agent's raw attributes, its art and the battle
 * mode. Percentages here are stored in thousandths. `deriveHero` needs attack already settled and
 * calls `finalAttack` and `deriveFactors`. `setArt` must run before `setAttackTimes`, which turns
 * the shares in `hitPro` into times.
 */
import { tab } from "#content/tab";
import type { HeroArt } from "#content/tables/battle/heroArt";
import type { BattleAgent } from "../BattleAgent";
import { BattleAttr, BattleMotion } from "../enums";

/** Attack after its multipliers. */
export const finalAttack = (attr: Float64Array): number =>
  (attr[BattleAttr._atk_]! * (1 + 0.001 * attr[BattleAttr._atk_apro_]!) * (1 + 0.001 * attr[BattleAttr._AtkInc_]!)) | 0;

/** The factors of attacks and skills, and those that the mode chooses. */
export function deriveFactors(attr: Float64Array, { PVE, PVP }: { PVE: boolean; PVP: boolean }): void {
  const inc = attr[BattleAttr._demageInc_]!;
  const dec = attr[BattleAttr._demageDec_]!;
  attr[BattleAttr._final_atkDemageInc_] = 1 + 0.001 * (inc + attr[BattleAttr._atkDemageInc_]!);
  // Reduction divides, so it weakens as it grows and never reaches zero: a sum of 1000 gives 0.5
  // and 3000 gives 0.25.
  attr[BattleAttr._final_atkDemageDec_] = 1 / (1 + 0.001 * (dec + attr[BattleAttr._atkDemageDec_]!));
  attr[BattleAttr._final_skillDemageInc_] = 1 + 0.001 * (inc + attr[BattleAttr._skillDemageInc_]!);
  attr[BattleAttr._final_skillDemageDec_] = 1 / (1 + 0.001 * (dec + attr[BattleAttr._skillDemageDec_]!));
  // PVE wins if both flags are set; with neither, the mode values stay as they were.
  if (PVE) {
    attr[BattleAttr._final_modeDemageInc_] = attr[BattleAttr._DPveInc_]!;
    attr[BattleAttr._final_modeDemageDec_] = attr[BattleAttr._DPveDec_]!;
  } else if (PVP) {
    attr[BattleAttr._final_modeDemageInc_] = attr[BattleAttr._DPvpInc_]!;
    attr[BattleAttr._final_modeDemageDec_] = attr[BattleAttr._DPvpDec_]!;
  }
}

/** All that is derived for heroes, whose final values are worked out whole. */
export function deriveHero(attr: Float64Array, mode: { PVE: boolean; PVP: boolean }): void {
  attr[BattleAttr._final_atk_] = finalAttack(attr);
  // A critical hit starts from double: 500 makes 2.5.
  attr[BattleAttr._final_critDamage_] = 2 + 0.001 * attr[BattleAttr._critDamage_]!;
  deriveFactors(attr, mode);
  const inc = attr[BattleAttr._fDamageInc_]!;
  const dec = attr[BattleAttr._fDamageDec_]!;
  // These are plain sums, not factors around 1 like those of `deriveFactors`.
  attr[BattleAttr._final_atkfDemageInc_] = inc + attr[BattleAttr._atkFDamageInc_]!;
  attr[BattleAttr._final_atkfDemageDec_] = dec + attr[BattleAttr._atkFDamageDec_]!;
  attr[BattleAttr._final_skillfDemageInc_] = inc + attr[BattleAttr._skillFDamageInc_]!;
  attr[BattleAttr._final_skillfDemageDec_] = dec + attr[BattleAttr._skillFDamageDec_]!;
}

/** The length of an attack and when in it the blows land. */
export function setAttackTimes(agent: BattleAgent): void {
  const { attr } = agent;
  // A base speed of 100 is one attack a second; 250 on top makes the rate 1.25 and the attack 800
  // ms long.
  const rate = 0.01 * attr[BattleAttr._atkSpeed_base_]! * (1 + 0.001 * attr[BattleAttr._atkSpeed_pro_]!);
  agent.atkDur = (1000 / rate) | 0;
  // Blows scale with the attack: a share of 0.25 lands at 200 of 800 ms.
  agent.hitDur = agent.hitPro.map((share) => (share * agent.atkDur) | 0);
}

/** What an agent has from its art. */
export function setArt(agent: BattleAgent, art: HeroArt): void {
  const frames = (tab.role_fc[art.art] ?? tab.role_fc.missing!).fc[BattleMotion.Attack]!;
  agent.artD = art;
  // A lone frame number is treated as a list of one. Frames 5 and 15 of a 20-frame attack become
  // 0.25 and 0.75.
  agent.hitPro = (typeof art.df === "number" ? [art.df] : art.df).map((frame) => frame / frames);
  agent.radius = art.tj ?? 0.5;
  agent.bullet = art.fe ?? [];
  agent.bulletTime = art.fs ?? 0;
}

/** Movement units to cells a tick. */
export const moveSpeed = (units: number): number => (units / 30) * 0.01;
