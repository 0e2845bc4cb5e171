import { BattleConst } from "../../sim/BattleConst";
import type { BattleLayout } from "./BattleLayout";
import { place } from "./moves";

/** Pawns that were knocked back slide until it is over; a step that would leave the field is left out. */
export function updateBeatBacks(logic: BattleLayout, tick: number): void {
  const w = BattleConst.TickFrameMap[logic.TickFrame]!;
  for (const pawn of logic.pawns.values()) {
    const slide = pawn.beatBack;
    if (!slide) continue;
    if (tick >= slide[0]) {
      pawn.beatBack = undefined;
      pawn.cantMove--;
      pawn.cantAtk--;
      pawn.cantSkill--;
      continue;
    }
    const x = pawn.x + slide[1] * w;
    const y = pawn.y + slide[2] * w;
    if (x < 0 || x >= BattleConst.SceneWidth || y < 0 || y >= BattleConst.SceneHeight) continue;
    place(logic, pawn, x, y);
    pawn.moving = true;
  }
}
