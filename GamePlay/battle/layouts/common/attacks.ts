// The cycle of a normal attack: it starts, its blows land, it ends. Blows on a dead target are lost.
import type { BattleAgent } from "../../sim/BattleAgent";
import { directionTo } from "../../sim/directions";
import { BattleAttackState, BattleAttackType, BattleDamageEffType, BattleMotion } from "../../sim/enums";
import type { BattleLayout } from "./BattleLayout";
import { distance2 } from "./moves";

export function startAttack(logic: BattleLayout, agent: BattleAgent, target: BattleAgent, tick: number): void {
  logic.ChangeMotion(agent, BattleMotion.Attack, true);
  agent.atkState = BattleAttackState.BeforeAttack;
  agent.dir = directionTo(agent.x, agent.y, target.x, target.y);
  agent.atkHitTime = tick + agent.hitDur[0]!;
  agent.atkHitIndex = agent.hitDur.length > 1 ? 0 : undefined;
  agent.atkEndTime = tick + agent.atkDur;
}

export function idle(logic: BattleLayout, agent: BattleAgent): void {
  logic.ChangeMotion(agent, BattleMotion.Idle);
  agent.atkState = BattleAttackState.None;
}

export function inReach(agent: BattleAgent, target: BattleAgent): boolean {
  return Math.sqrt(distance2(agent, target)) <= agent.atkRange + agent.radius + target.radius;
}

/** Gives a target to every hero who has none. */
export function aimHeroes(logic: BattleLayout, heros: ReadonlyMap<number, BattleAgent>): void {
  for (const hero of heros.values()) {
    if (hero.cannon || hero.target) continue;
    const target = logic.HeroFindTarget(hero);
    if (target) takeTarget(logic, hero, target);
  }
}

/** Gives a target to every pawn that has none. */
export function aimPawns(logic: BattleLayout): void {
  for (const pawn of logic.pawns.values()) {
    if (pawn.target) continue;
    const target = logic.PawnFindTarget(pawn);
    if (!target) continue;
    setReach(pawn, target);
    pawn.dir = directionTo(pawn.x, pawn.y, target.x, target.y);
    takeTarget(logic, pawn, target);
  }
}

/** The first of a list of agent ids who lives, else whoever comes first: the main gun as long as it stands. */
export function firstLiving(
  heros: ReadonlyMap<number, BattleAgent>,
  order: readonly number[] | undefined,
): BattleAgent | undefined {
  if (order)
    for (let i = 0; i < order.length; i++) {
      const hero = heros.get(order[i]!);
      if (hero && hero.hp > 0) return hero;
    }
  return heros.values().next().value;
}

export function setReach(agent: BattleAgent, target: BattleAgent): void {
  const reach = agent.atkRange + agent.radius + target.radius;
  agent.atkDis2 = reach * reach;
}

/** Skills hear of it when the target is another one than before. */
function takeTarget(logic: BattleLayout, agent: BattleAgent, target: BattleAgent): void {
  agent.target = target;
  if (agent.lastTarget && agent.lastTarget.id !== target.id) logic.invokeSkill(34, agent);
  agent.lastTarget = target;
}

/** Heroes stand still; `everywhere` lets them reach all of the field. */
export function attackWithHeroes(
  logic: BattleLayout,
  heros: ReadonlyMap<number, BattleAgent>,
  tick: number,
  everywhere = false,
): void {
  for (const hero of heros.values()) {
    if (hero.cannon) continue;
    const target = hero.target;
    if (hero.atkState !== BattleAttackState.None) {
      if (hero.cantAtk > 0) {
        hero.atkState = BattleAttackState.None;
        continue;
      }
      if (hero.atkState === BattleAttackState.BeforeAttack && tick >= hero.atkHitTime) heroBlow(logic, hero, target);
      if (tick >= hero.atkEndTime) idle(logic, hero);
    }
    if (hero.atkState !== BattleAttackState.None) continue;
    if (!target || target.hp <= 0) hero.target = undefined;
    else if (everywhere || inReach(hero, target)) startAttack(logic, hero, target, tick);
  }
}

function heroBlow(logic: BattleLayout, hero: BattleAgent, target: BattleAgent | undefined): void {
  const index = hero.atkHitIndex;
  if (index !== undefined && index < hero.hitDur.length - 1) {
    hero.atkHitIndex = index + 1;
    hero.atkHitTime += hero.hitDur[index + 1]! - hero.hitDur[index]!;
  } else hero.atkState = BattleAttackState.AfterAttack;
  if (!target || target.hp <= 0) return;
  shoot(logic, hero, target, index);
  if (hero.atkN > 0) for (const extra of logic.extraTargets(hero)) shoot(logic, hero, extra, hero.atkHitIndex);
}

/** Heroes always shoot: the damage comes when the bullet arrives. */
function shoot(logic: BattleLayout, hero: BattleAgent, target: BattleAgent, index: number | undefined): void {
  if (!logic.invokeSkill(12, hero, target)) logic.FireBullet(hero, target, undefined, undefined, hero.atkPro, index);
  attacked(logic, hero, target);
}

function attacked(logic: BattleLayout, agent: BattleAgent, target: BattleAgent): void {
  logic.invokeSkill(6, agent, target);
  logic.invokeSkill(28, undefined, agent, 1, undefined, 0);
}

/** A pawn's only blow. `forgets`: it lets go of a target that the blow itself killed. */
export function pawnBlow(
  logic: BattleLayout,
  pawn: BattleAgent,
  target: BattleAgent | undefined,
  forgets: boolean,
): void {
  pawn.atkState = BattleAttackState.AfterAttack;
  if (!target || target.hp <= 0) return;
  if (!logic.invokeSkill(12, pawn, target)) {
    if (pawn.atkType === BattleAttackType.Melee) {
      hitByHand(logic, pawn, target);
      if (forgets && target.hp <= 0) pawn.target = undefined;
      logic.invokeSkill(28, undefined, target, 2, undefined, 0);
    } else logic.FireBullet(pawn, target);
  }
  attacked(logic, pawn, target);
}

export function hitByHand(logic: BattleLayout, agent: BattleAgent, target: BattleAgent): void {
  if (logic.BeAttacked(agent, target, BattleDamageEffType.MeleeAttack, agent.artD)) logic.OnRoleDie(target, agent);
}
