// How pawns storm the castle: they walk until their target is in reach, or until a wall stops them.
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import { BattleAttackState, BattleMotion, BattleMoveType } from "../../sim/enums";
import { idle, pawnBlow, startAttack } from "../common/attacks";
import { advance, distance2, inBattleArea, place } from "../common/moves";
import type { CastleLayout } from "./CastleLayout";

const FAR = 999999;

export function attackWithPawns(logic: CastleLayout, tick: number): void {
  for (const pawn of logic.pawns.values()) {
    const target = pawn.target;
    if (pawn.atkState !== BattleAttackState.None) {
      if (pawn.cantAtk > 0) {
        pawn.target = undefined;
        pawn.atkState = BattleAttackState.None;
        continue;
      }
      if (pawn.atkState === BattleAttackState.BeforeAttack && tick >= pawn.atkHitTime) {
        pawnBlow(logic, pawn, target, false);
        if (pawn.hp <= 0) continue;
      }
      if (tick >= pawn.atkEndTime) idle(logic, pawn);
    }
    if (pawn.atkState !== BattleAttackState.None || pawn.forceX !== undefined) continue;
    if (!target || target.hp <= 0) {
      pawn.target = undefined;
      pawn.ignoreAtkDis = false;
      pawn.tarDis2 = FAR;
    } else if (inBattleArea(pawn)) {
      pawn.tarDis2 = distance2(pawn, target);
      if (pawn.ignoreAtkDis || pawn.tarDis2 <= pawn.atkDis2) startAttack(logic, pawn, target, tick);
    }
  }
}

/** A boss walks on whatever holds it; others that cannot move are carried off by the scroll of the ground. */
export function movePawns(logic: CastleLayout, tick: number): void {
  for (const pawn of logic.pawns.values()) {
    if (pawn.forcePos && pawn.moveType !== BattleMoveType.Atm) {
      advance(logic, pawn, pawn.forcePos.x, pawn.forcePos.y, pawn.forcePos.speed);
      continue;
    }
    pawn.moving = false;
    if (pawn.cantMove > 0 && !pawn.boss) {
      drift(logic, pawn);
      pawn.ignoreAtkDis = false;
      pawn.moving = true;
    } else logic.MovePawn(pawn, tick);
  }
}

/** Moves an agent with the ground; it is lost beyond the lower and the left edge. */
export function drift(logic: CastleLayout, agent: BattleAgent): void {
  const x = agent.x - logic.sceneSpeedX;
  const y = agent.y - logic.sceneSpeedY;
  if (x < BattleConst.SceneDeathAreaX || y < BattleConst.SceneDeathAreaY) logic.OnRoleDie(agent);
  else place(logic, agent, x, y);
}

/** Walks towards a point unless the pawn attacks, and lets heroes and guns know how near it has come. */
export function walk(logic: CastleLayout, pawn: BattleAgent, toX: number, toY: number): void {
  if (pawn.speed <= 0) return;
  const target = pawn.target;
  if (!target) {
    idle(logic, pawn);
    return;
  }
  if (pawn.atkState === BattleAttackState.None) step(logic, pawn, toX, toY);
  if (pawn.tarDis2 >= FAR) return;
  if (pawn.tarDis2 < target.nearPawnDis2) {
    target.nearPawn = pawn;
    target.nearPawnDis2 = pawn.tarDis2;
  }
  if (pawn.cenDis2 < logic.nearestPawnDis2) {
    logic.nearestPawn = pawn;
    logic.nearestPawnDis2 = pawn.cenDis2;
  }
}

function step(logic: CastleLayout, pawn: BattleAgent, toX: number, toY: number): void {
  const dx = toX - pawn.x;
  const dy = toY - pawn.y;
  pawn.cenDis2 = dx * dx + dy * dy;
  if (dx === 0 && dy === 0) {
    idle(logic, pawn);
    return;
  }
  const distance = Math.sqrt(pawn.cenDis2);
  let x = toX;
  let y = toY;
  if (distance >= pawn.speed + 0.01) {
    const share = (pawn.speed * BattleConst.TickFrameMap[logic.TickFrame]!) / distance;
    x = pawn.x + share * dx;
    y = pawn.y + share * dy;
  }
  // Who stands at a wall may attack from there, however far the target is.
  if (((x | 0) !== (pawn.x | 0) || (y | 0) !== (pawn.y | 0)) && logic.isWall(x | 0, y | 0)) pawn.ignoreAtkDis = true;
  else place(logic, pawn, x, y);
  logic.ChangeMotion(pawn, BattleMotion.Move);
  pawn.moving = true;
}
