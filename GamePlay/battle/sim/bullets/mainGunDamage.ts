/*
 * Scales a bullet's damage ratio by the target hit and its distance from the main gun. Other
 * casters keep the bullet's own ratio.
 */
import type { BattleAgent } from "../BattleAgent";
import type { BattleBullet } from "../BattleBullet";
import { round } from "../BattleConst";
import { BattleAgentType } from "../enums";

/** Only main guns hit harder or softer by whom they hit and from how far. */
export function bulletDamagePro(caster: BattleAgent, { damagePro }: BattleBullet, target: BattleAgent): number {
  if (!caster.cannon) return damagePro;
  let pro = damagePro;
  if (target.type === BattleAgentType.Pawn) pro += caster.damagePro2?.get(target.pawnType!) ?? 0;
  // A large distance penalty stops at 0 and cannot turn the ratio negative.
  return Math.max(pro + distancePro(caster, target), 0);
}

export function distancePro(caster: BattleAgent, target: BattleAgent): number {
  const { damagePro3: bonus, damagePro4: penalty } = caster;
  if (!bonus && !penalty) return 0;
  const dx = target.x - caster.x;
  const dy = target.y - caster.y;
  // Distance counts in whole cells: at 7.8 cells a bonus of [2, 10] gives min(14, 10), so 0.1.
  const cells = Math.sqrt(dx * dx + dy * dy) | 0;
  let pro = 0;
  if (bonus) pro += round(0.01 * Math.min(bonus[0] * cells, bonus[1]), 2);
  if (penalty) pro -= round(0.01 * Math.min(penalty[0] * cells, penalty[1]), 2);
  return pro;
}
