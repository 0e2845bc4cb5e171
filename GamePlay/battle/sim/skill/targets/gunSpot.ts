import { BattleSetting } from "#content/tab";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { Point } from "../types";

/** Where a side's main gun stands, or would stand. */
export function gunSpot(logic: BattleLogic_Skill, camp: number): Point {
  const gun = camp === 1 ? logic.cannon : logic.enemyCannon;
  return gun ?? bunkerSpot(logic, camp);
}

/** Where a side's gun would stand, whether it has one or not. */
export function bunkerSpot(logic: BattleLogic_Skill, camp: number): Point {
  const [x, y] = BattleSetting[`POS_ZHUTA_${camp === 1 ? logic.bunkerArtIndex1 : logic.bunkerArtIndex2}`]!;
  return camp === 1 ? { x: x - 4, y: y - 13 } : { x: x + 4, y: y + 6 };
}
