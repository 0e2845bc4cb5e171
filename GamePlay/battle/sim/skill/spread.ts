import { BattleConst } from "../BattleConst";

/** A blow shared by more than `tn` of `count` targets. */
export function spread(amount: number, tn: number, count: number): number {
  return Math.floor(((amount / (0.001 * BattleConst.AoeDamageRE[Math.min(tn, 6) - 1]!)) * 4) / (count + 3));
}
