// How much a blow takes. Replays compare the results to the last point: the order of the factors is part of the rule.
import type { SkillPlayer } from "#content/tables/skills/skillPlayer";
import type { Attacker } from "../BattleLogic_Main";
import { BattleAttr } from "../enums";

/** Kinds of hits, `hurtType` of the attacking side. */
export const FIXED = 2;
const BY_SKILL = 3;
export const SHIELDS_ONLY = 5;

/** How far `inc` is above or below `dec`, as a factor from 0.1 to 6. */
function balance(inc: number, dec: number): number {
  return inc > dec ? 1 + Math.min(5, 0.001 * (inc - dec)) : 1 - Math.min(0.9, 0.001 * (dec - inc));
}

function blow(
  base: number,
  a: Float64Array,
  t: Float64Array,
  crit: boolean,
  pro: number,
  incDec: number,
  finalBalance: number,
): number {
  const def = t[BattleAttr._def_]! - a[BattleAttr._breakDef_]!;
  const defence = def > 0 ? 1 / (1 + 0.002 * def) : 1 - 0.002 * def;
  const critical = crit ? a[BattleAttr._final_critDamage_]! : 1;
  const mode = balance(a[BattleAttr._final_modeDemageInc_]!, t[BattleAttr._final_modeDemageDec_]!);
  const survival = t[BattleAttr._Survival_base_]! - a[BattleAttr._Kill_base_]!;
  const kill = survival > 0 ? 1 / (1 + 0.0001 * survival) : 1 - 0.0001 * survival;
  const vulnerable = t[BattleAttr._vulnerableInc_]!;
  const vulnerability = vulnerable > 0 ? 1 + 0.001 * vulnerable : 1;
  return Math.floor(base * defence * critical * (incDec * pro * mode * kill * finalBalance * vulnerability));
}

/** A normal attack. */
function attackAmount(a: Float64Array, t: Float64Array, crit: boolean, pro: number): number {
  const incDec = a[BattleAttr._final_atkDemageInc_]! * t[BattleAttr._final_atkDemageDec_]!;
  const last = balance(a[BattleAttr._final_atkfDemageInc_]!, t[BattleAttr._final_atkfDemageDec_]!);
  return blow(a[BattleAttr._final_atk_]!, a, t, crit, pro, incDec, last);
}

function skillAmount(base: number, a: Float64Array, t: Float64Array, crit: boolean, pro: number): number {
  const incDec = a[BattleAttr._final_skillDemageInc_]! * t[BattleAttr._final_skillDemageDec_]!;
  const last = balance(a[BattleAttr._final_skillfDemageInc_]!, t[BattleAttr._final_skillfDemageDec_]!);
  return blow(base, a, t, crit, pro, incDec, last);
}

/** A blow by an attacking side of any kind. */
export function hitAmount(attacker: Attacker, t: Float64Array, crit: boolean, pro: number): number {
  const { attr, hurtType, maxDamage } = attacker;
  if (attacker.calculateType !== 1 && hurtType !== BY_SKILL && hurtType !== SHIELDS_ONLY)
    return attackAmount(attr, t, crit, pro);
  let base = attr[BattleAttr._final_atk_]!;
  if (maxDamage && base > maxDamage) base = maxDamage;
  return hurtType === FIXED ? base : skillAmount(base, attr, t, crit, pro);
}

/** A player skill's blow; `side` is the averaged attributes of the side that casts it. */
export function playerAmount(
  base: number,
  t: Float64Array,
  side: Float64Array,
  kind: SkillPlayer["hk1"],
  pro: number,
): number {
  if (kind === 2) return Math.floor(base * pro);
  if (kind === 1 || kind === 3) return Math.floor(base * (1 / (1 + 0.002 * t[BattleAttr._def_]!)) * pro);
  return Math.floor(
    base * pro * ((1 + 0.001 * side[BattleAttr._tDamageInc_]!) / (1 + 0.001 * t[BattleAttr._tDamageDec_]!)),
  );
}

export function healAmount(base: number, heal: number, t: Float64Array): number {
  return Math.floor(base * (1 + 0.001 * heal) * (1 + 0.001 * t[BattleAttr._beHeal_]!));
}
