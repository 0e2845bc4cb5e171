import { BattleSetting } from "#content/tab";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleMotion } from "../../sim/enums";
import { advance, place } from "../common/moves";
import type { Scrolling_Center } from "./Scrolling_Center";

/** The treasure chest sways from point to point and rests for two seconds at each. */
export function swayChest(logic: Scrolling_Center, chest: BattleAgent, tick: number): void {
  const { forceX, forceY } = chest;
  if (tick < chest.canMoveTick || forceX === undefined || forceY === undefined) return;
  // A chest that drew the very spot it rests on is lost to everyone until its time is over.
  if (chest.x === forceX && chest.y === forceY) place(logic, chest, Number.NaN, Number.NaN);
  else if (advance(logic, chest, forceX, forceY, 0.08 * BattleConst.TickFrameMap[logic.TickFrame]!, 0.09)) {
    const [x1, y1, x2, y2] = BattleSetting.CHEST_SWAY_AREA;
    chest.canMoveTick = tick + 2000;
    chest.forceX = x1 + logic.randomN(Math.abs(x2 - x1));
    chest.forceY = y1 + logic.randomN(Math.abs(y2 - y1));
  }
  logic.ChangeMotion(chest, BattleMotion.Move);
  chest.moving = true;
}
