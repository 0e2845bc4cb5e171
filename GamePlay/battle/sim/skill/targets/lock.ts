import { BattleConst } from "../../BattleConst";
import type { BattleAgent } from "../../types";
import type { Point } from "../types";

/** A row's lock kinds: agents that cannot be chosen by one of them are passed over. */
export interface LockKinds {
  type?: number;
  type3?: number;
}

/** Near or in the battle area. */
export function targetInBattleGround({ x, y }: Point): boolean {
  return (
    x + 1 >= BattleConst.SceneBattleAreaLeft &&
    x <= BattleConst.SceneBattleAreaRight &&
    y + 1 >= BattleConst.SceneBattleAreaDown &&
    y <= BattleConst.SceneBattleAreaUp
  );
}

export function targetCanSkillLocked(agent: BattleAgent, { type, type3 }: LockKinds, alive: boolean): boolean {
  if (type && agent.cantBeLock[type]) return false;
  if (type3 && agent.cantBeLock[type3]) return false;
  return targetInBattleGround(agent) && (!alive || agent.hp > 0);
}
