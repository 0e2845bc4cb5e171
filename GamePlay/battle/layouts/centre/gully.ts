// A gully that crosses the field with the ground and swallows every pawn in it.
import { BattleDamageEffType, BattleDieKind } from "../../sim/enums";
import type { Scrolling_Center } from "./Scrolling_Center";

const WIDTH = 2;
const fallen = { DieKind: BattleDieKind.DieGully };

export function updateGully(logic: Scrolling_Center, tick: number): void {
  if (logic.gullyAppearTick === undefined) return;
  if (!logic.gullyAppear) {
    if (tick < logic.gullyAppearTick) return;
    logic.gullyAppear = true;
    logic.gullyPos_k = -logic.sceneSpeedX / logic.sceneSpeedY;
  }
  logic.gullyPos_x -= logic.sceneSpeedX;
  logic.gullyPos_y -= logic.sceneSpeedY;
  if (logic.gullyPos_x < 3 && logic.gullyPos_y < 3) {
    logic.gullyAppear = false;
    logic.gullyAppearTick = undefined;
    return;
  }
  const { gullyPos_x: x, gullyPos_y: y, gullyPos_k: k } = logic;
  for (const pawn of logic.pawns.values()) {
    if (pawn.antiEnv) continue;
    const between = k * (pawn.x - x) - (pawn.y - y) < 0 && k * (pawn.x - (x + WIDTH)) - (pawn.y - (y + WIDTH)) > 0;
    if (between && logic.EnemyBeKilled(pawn, BattleDamageEffType.TotemDamage)) logic.OnRoleDie(pawn, fallen);
  }
}
