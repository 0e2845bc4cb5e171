// Pawns walk to their target and stop for nothing but their own attacks.

import { directionTo } from "../../sim/directions";
import { BattleAttackState, BattleMotion } from "../../sim/enums";
import { idle, inReach, pawnBlow, startAttack } from "../common/attacks";
import { advance } from "../common/moves";
import type { Fixed_Bottom } from "./Fixed_Bottom";

/**
 * A swing has two dates: the blow lands at the first tick not before `atkHitTime`, the swing ends
 * at the first not before `atkEndTime`. Targets are only used or dropped here, not chosen.
 */
export function attackWithPawns(logic: Fixed_Bottom, tick: number): void {
  for (const pawn of logic.pawns.values()) {
    if (pawn.atkState !== BattleAttackState.None) {
      // A pawn that loses the power to attack in mid-swing drops the swing before its blow is
      // looked at, so no damage comes from it.
      if (pawn.cantAtk > 0) {
        pawn.atkState = BattleAttackState.None;
        continue;
      }
      if (pawn.atkState === BattleAttackState.BeforeAttack && tick >= pawn.atkHitTime) {
        pawnBlow(logic, pawn, pawn.target, true);
        // Its own blow can cost a pawn its life; a dead one must not start another swing below.
        if (pawn.hp <= 0) continue;
      }
      if (tick >= pawn.atkEndTime) idle(logic, pawn);
    }
    // Asked anew rather than in an `else`, so that a pawn whose state is back at `None` can strike
    // again in the same tick.
    if (pawn.atkState !== BattleAttackState.None || pawn.cantAtk > 0) continue;
    const target = pawn.target;
    if (!target || target.hp <= 0) pawn.target = undefined;
    else if (inReach(pawn, target)) startAttack(logic, pawn, target, tick);
  }
}

export function movePawns(logic: Fixed_Bottom, tick: number): void {
  for (const pawn of logic.pawns.values()) {
    // A forced move comes before every other check: it also carries pawns that are held by
    // `cantMove` or `canMoveTick`.
    if (pawn.forcePos) {
      advance(logic, pawn, pawn.forcePos.x, pawn.forcePos.y, pawn.speed);
      continue;
    }
    pawn.moving = false;
    if (pawn.speed <= 0 || tick < pawn.canMoveTick || pawn.cantMove > 0) continue;
    const target = pawn.target;
    if (!target) idle(logic, pawn);
    else if (pawn.atkState === BattleAttackState.None) {
      if (pawn.x === target.x && pawn.y === target.y) {
        idle(logic, pawn);
        continue;
      }
      advance(logic, pawn, target.x, target.y, pawn.speed);
      // Taken after the step, so the pawn faces the target from where it now stands.
      pawn.dir = directionTo(pawn.x, pawn.y, target.x, target.y);
      logic.ChangeMotion(pawn, BattleMotion.Move);
      pawn.moving = true;
    }
  }
}
