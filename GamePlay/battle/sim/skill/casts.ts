/*
 * Carries an agent's skill from the cast to its effect. castSkill queues one cast for each delay
 * in D.dF, and updateCastSkills moves the waiting casts forward on later ticks. A cast has two
 * moments: strike, at attackTick, chooses points and targets and stores them on the cast;
 * takeEffect, from calculTime on, reads them to give buffs, dispel and run the row's action. The
 * cast's state keeps the two in order, and the cast is deleted once both are done.
 */
import { BattleConst } from "../BattleConst";
import { BattleAttr, BattleBulletType, BattleMotion, BattleSkillState } from "../enums";
import { BattleAgent } from "../types";
import { actions } from "./actions";
import { skillDispelBuff } from "./actions/dispel";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { addCastHeroSkill } from "./castQueue";
import { getSkillsEx, ModifierKind } from "./modifiers";
import { sceneEffect } from "./scene";
import { getSkillPoints } from "./targets/points";
import { getSkillTargets } from "./targets/targets";
import type { BattleSkill, BattleSkillCast, TriggerOther } from "./types";

/** The motion of a row's `aa`. */
const motions = [BattleMotion.None, BattleMotion.Attack, BattleMotion.Skill, BattleMotion.Skill2] as const;
/**
 * Stands in for a missing D.dF: a single strike without delay. All such skills share the array, so
 * it must not be changed.
 */
const atOnce = [0];

/** Queues a cast for every strike of the skill; `immediate` ones strike, and may act, before this returns. */
export function castSkill(
  logic: BattleLogic_Skill,
  skill: BattleSkill,
  other: TriggerOther | undefined,
  immediate = false,
  param?: unknown,
  param2?: number,
): void {
  const { D, owner } = skill;
  const { tick } = logic;
  if ((D.aa === 1 || D.aa === 2) && !owner.lockMotion) {
    logic.ChangeMotion(owner, motions[D.aa], false, D.ac);
    owner.lockMotion = owner.motion;
  }
  // Delays in D.dF are meant for the base attack speed and shrink or grow with the real one. A
  // base speed of 100 gives 1000 ms; with atkDur 500 the scale is 0.5, and a delay of 200 becomes
  // 100.
  const baseDur = (1000 / (0.01 * owner.attr[BattleAttr._atkSpeed_base_]!)) | 0;
  const scale = owner.atkDur / baseDur;
  const frames = D.dF ?? atOnce;
  for (let i = 0; i < frames.length; i++) {
    const attackTick = tick + frames[i]! * scale;
    const cast = addCastHeroSkill(logic, skill, other, attackTick, param, param2, i);
    if (immediate) advance(logic, cast);
  }
  if (D.ef && logic.replayShow)
    logic.showSkill(tick, {
      id: logic.castSkillID - 1,
      D,
      stage: BattleSkillState.None,
      attacker: owner,
      camp: owner.camp,
    });
}

/** Casts that others file meanwhile are advanced too. An owner's death or silence stops none. */
export function updateCastSkills(logic: BattleLogic_Skill): void {
  // A Map's iterator also reaches entries added while it runs, and advance may delete the current
  // one without upsetting it.
  for (const cast of logic.castSkills.values()) advance(logic, cast);
}

function advance(logic: BattleLogic_Skill, cast: BattleSkillCast): void {
  const { tick } = logic;
  const { skill } = cast;
  // strike sets the state to SkillAttack, so a cast that still has to wait for calculTime does not
  // strike again on the next tick.
  if (cast.state === BattleSkillState.BeforeShake) {
    if (tick < cast.attackTick) return;
    strike(logic, cast);
  }
  if (tick < cast.calculTime) return;

  const { D, owner } = skill;
  // Without targets takeEffect is skipped as a whole, so even a buff meant for the owner (bm1 1)
  // is not given.
  if (cast.targets.length) takeEffect(logic, cast);
  else actions[D.dk1!]?.fail?.(logic, cast);
  sceneEffect(logic, D.sp, owner.camp);
  // Deleted before trigger 7 goes out, so skills that answer it no longer find this cast in the
  // queue.
  logic.castSkills.delete(cast.castId);
  logic.invokeSkill(7, owner, undefined, D);
}

/** The attack moment: points and targets are chosen, bullets fly, totems appear. */
function strike(logic: BattleLogic_Skill, cast: BattleSkillCast): void {
  const { skill } = cast;
  const { D, owner } = skill;
  // Frees the motion that castSkill locked, but leaves a lock that belongs to a different motion.
  // With several strikes the first one frees it.
  if (owner.lockMotion && owner.lockMotion === motions[D.aa ?? 0]) owner.lockMotion = BattleMotion.None;
  cast.state = BattleSkillState.SkillAttack;
  const points = (cast.points = getSkillPoints(logic, D, owner, cast.targetC));
  // Runs parallel to `points`. cast.pTargets does not, because points that found nobody leave no
  // list there.
  const hit: boolean[] = [];
  if (D.rt1 !== undefined)
    for (const point of points) {
      const targets = getSkillTargets(logic, point, D, owner);
      hit.push(targets.length > 0);
      if (!targets.length) continue;
      cast.pTargets.push(targets);
      // An agent found at two points is listed twice, and takeEffect then treats it twice.
      for (const target of targets) cast.targets.push(target);
    }
  if (logic.replayShow) {
    const to = D.rt1 === undefined ? undefined : points[points.length - 1];
    const sAngle = to ? BattleConst.GetPointAngle(owner.x | 0, owner.y | 0, to.x | 0, to.y | 0) : 0;
    const stage = BattleSkillState.BeforeShake;
    logic.showSkill(logic.tick, { id: cast.castId, D, stage, attacker: owner, camp: owner.camp, sAngle });
  }
  if (D.ft) {
    fireBullets(logic, cast, hit);
    // Lets advance go on to takeEffect in the same call; flight times are kept apart, in
    // bulletCalTime.
    cast.calculTime = logic.tick;
  }
  if (D.ob)
    for (const point of points)
      for (const [totem, , dx, dy] of D.ob) {
        // Offsets are mirrored for the other camp: with point.y 20 and dy 3 the totem stands at 23
        // for camp 1 and at 17 otherwise.
        const y = owner.camp === 1 ? point.y + dy : point.y - dy;
        logic.createTotem(totem, point.x + dx, y, skill.lv, owner, owner.camp, undefined, 0, 0, point);
      }
  // Comes last, so that setUp finds points, targets and bullet arrivals already on the cast.
  actions[D.dk1!]?.setUp?.(logic, cast);
}

/** One bullet for each point, or a single one that goes on from point to point. Only its arrival counts. */
function fireBullets(logic: BattleLogic_Skill, cast: BattleSkillCast, hit: readonly boolean[]): void {
  const { D, owner } = cast.skill;
  const arrivals = cast.bulletCalTime;
  const bulletId = D.fa && owner.bullet.length ? undefined : D.fE;
  for (let i = 0; i < cast.points.length; i++) {
    if (D.ft! > 1 && i > 0) {
      // The single bullet has one arrival, which is repeated for each later point that has
      // targets.
      if (hit[i] && arrivals.length) arrivals.push(arrivals[0]!);
      continue;
    }
    const point = cast.points[i]!;
    const target = point instanceof BattleAgent ? point : undefined;
    const bullet = logic.FireBullet(
      owner,
      target,
      point.x,
      point.y,
      1,
      undefined,
      bulletId,
      D.fs,
      BattleBulletType.Skill,
    );
    if (bullet?.D.fs === 1) break;
    if (!hit[i]) continue;
    // Where no bullet came about, the hit counts as arriving now.
    const arrival = bullet?.et ?? logic.tick;
    arrivals.push(arrival);
    if (logic.replayShow) {
      const stage = BattleSkillState.SkillAttack;
      logic.showSkill(arrival, { id: cast.castId, D, stage, index: i + 1, point, camp: owner.camp });
    }
  }
}

function takeEffect(logic: BattleLogic_Skill, cast: BattleSkillCast): void {
  const { skill, targets, points, castId: id, dfId } = cast;
  const { D, owner, lv } = skill;
  const { camp } = owner;
  const stage = BattleSkillState.SkillAttack;
  const buff = getSkillsEx(owner, ModifierKind.Hero, D.type, D.id, "b1", D.b1);
  // A start value and a step for each further level: [30, 5] at level 3 gives 30 + 5 * 2 = 40
  // percent.
  const chance = D.bpro1 ? D.bpro1[0] + D.bpro1[1] * (lv - 1) : 100;
  // The owner gets the buff once, with one roll, however many targets there are; otherwise each
  // target has a roll of its own.
  if (buff && D.bm1 === 1) giveBuff(logic, skill, owner, buff, chance);
  if (logic.replayShow) for (const point of points) logic.showSkill(logic.tick, { id, D, stage, dfId, point, camp });
  for (const target of targets) {
    if (logic.replayShow) logic.showSkill(logic.tick, { id, D, stage, index: 1, target, camp });
    if (buff && D.bm1 !== 1) giveBuff(logic, skill, target, buff, chance);
  }
  skillDispelBuff(logic, D, targets);
  actions[D.dk1!]?.act?.(logic, cast, skill);
}

function giveBuff(logic: BattleLogic_Skill, skill: BattleSkill, to: BattleAgent, buff: number, chance: number): void {
  const { D, owner, lv } = skill;
  const stacks = D.bc || 1;
  // With D.bd the chance is handed on and nothing is rolled here.
  if (D.bd) logic.AddBuffByBD2(D.bd, to, buff, chance, stacks, owner, lv);
  else if (logic.randomN(100) <= chance) logic.CreateBuff(owner, to, buff, stacks, owner, lv);
}
