import type { BattleAgent } from "../BattleAgent";
import { round } from "../BattleConst";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";

const DURATION = 340;

/** Starts a knock-back; the battlefield moves the pawn and ends it. Bosses stand firm. */
export function beatBack(
  logic: BattleLogic_Calculation,
  pawn: BattleAgent,
  fromX: number,
  fromY: number,
  force: number,
): void {
  if (pawn.beatBack || pawn.boss || pawn.hp <= 0) return;
  const dx = pawn.x - fromX;
  const dy = pawn.y - fromY;
  const distance = Math.sqrt(dx * dx + dy * dy);
  if (!(distance > 0)) return;
  const step = (d: number) => round((d / distance / 10) * force, 3);
  pawn.beatBack = [logic.tick + DURATION, step(dx), step(dy)];
  pawn.ignoreAtkDis = false;
  pawn.cantMove++;
  pawn.cantAtk++;
  pawn.cantSkill++;
  if (logic.replayShow) logic.beatBacks.push(pawn);
}
