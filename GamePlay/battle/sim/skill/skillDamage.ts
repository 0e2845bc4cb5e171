/*
 * Carries out skill hits whose tick has come. For each due hit the attack values are written into
 * one record shared through `logic`, then adjusted by shares of hit points or shields and by the
 * spread over many targets, and the targets are struck in order. A hit that belongs to a chain
 * then sends a bullet on and sets the time of the hits still waiting.
 */
import type { PerLevel, Share } from "#content/rows";
import { BattleAttr, BattleBulletType, BattleDamageEffType } from "../enums";
import type { BattleAgent } from "../types";
import { actions } from "./actions";
import { perLevel } from "./actions/action";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { GetTargetShield } from "./buffs/shields";
import { getSkillsEx, ModifierKind } from "./modifiers";
import { spread } from "./spread";
import type { BattleDelayedDamage, BattleHit, BattleSkill, BattleSkillCast, BulletChain } from "./types";

/** Deals the damage that is due. */
export function updateDamageSkill(logic: BattleLogic_Skill): void {
  // Removing the entry being visited doesn't disturb the walk through a Set, and hits added
  // meanwhile are visited in the same pass.
  for (const hit of logic.damageDelaySkills) {
    if (hit.tick > logic.tick) continue;
    damageSkill(logic, hit.cast, hit.targets, hit.endIndex);
    logic.damageDelaySkills.delete(hit);
    // Waiting hits of a chain share one tick, so this has to put the rest off again before the
    // loop comes to them.
    if (hit.chain) flyOn(logic, hit, hit.chain);
  }
}

/** Sends a chain's bullet from the target just hit to the next one. */
function flyOn(logic: BattleLogic_Skill, hit: BattleDelayedDamage, { waiting, drawn }: BulletChain): void {
  // The head of the queue is the hit that was just dealt.
  waiting.shift();
  const next = waiting[0];
  if (!next) return;
  const { fE, fs } = next.cast.skill.D;
  const to = next.targets[0]!;
  // When no bullet comes of this, the waiting hits get the current tick and are due at once.
  const bullet = logic.FireBullet(hit.targets[0]!, to, to.x, to.y, 1, undefined, fE, fs, BattleBulletType.Skill);
  // Ahead of the bullet's end, while those that stay drawn can still be prolonged.
  for (const later of waiting) later.tick = bullet ? bullet.et - 100 : logic.tick;
  if (!bullet || !drawn) return;
  // Bullets already drawn last as long as the newest one, so the whole chain stays visible
  // together.
  for (const id of drawn) {
    const earlier = logic.bullets.get(id);
    if (earlier) earlier.et = bullet.et;
  }
  drawn.push(bullet.id);
}

/** The parts of a row that a share of somebody's hit points or shields replaces the attack by. */
interface Shares {
  mh1: Share | undefined;
  nh1: Share | undefined;
  hd: Share | undefined;
  sh1: Share | undefined;
}

/**
 * The share is a percentage that depends on the level: 15 percent of 2000 makes 300, rounded down.
 */
const part = (value: number, [, base, step]: Share, lv: number) => Math.floor(value * perLevel(base, step, lv) * 0.01);

/** The amount that the shares of `whose` (1 the owner, 2 the target) make; the last one counts. */
function shared(shares: Shares, whose: 1 | 2, agent: BattleAgent, owner: BattleAgent, lv: number): number | undefined {
  const { mh1, nh1, hd, sh1 } = shares;
  // This share is taken of the hit points already lost, so an unhurt agent gives 0, which still
  // replaces the attack.
  if (sh1?.[0] === whose) return part(agent.maxhp - agent.hp, sh1, lv);
  // The shields are the owner's in both cases, even when the share is marked for the target.
  if (hd?.[0] === whose) return part(GetTargetShield(owner), hd, lv);
  if (nh1?.[0] === whose) return part(agent.hp, nh1, lv);
  if (mh1?.[0] === whose) return part(agent.maxhp, mh1, lv);
  return undefined;
}

function damageSkill(logic: BattleLogic_Skill, cast: BattleSkillCast, targets: BattleAgent[], end: boolean): void {
  const { skill } = cast;
  const { D, owner, lv } = skill;
  const nh1 = getSkillsEx(owner, ModifierKind.Hero, D.type, D.id, "nh1", D.nh1);
  const sh1 = getSkillsEx(owner, ModifierKind.Hero, D.type, D.id, "sh1", D.sh1);
  const shares: Shares = { mh1: D.mh1, nh1, hd: D.hd, sh1 };
  const { tn } = D;
  // The damage is thinned out only when there are more targets than `tn`; exactly `tn` still take
  // it in full.
  const spreads = !!D.rt1 && !!tn && targets.length > tn;

  // Has to come before the shares, since it overwrites the attack in the shared record.
  const hit = setHit(logic.skillHit, skill);
  const amount = shared(shares, 1, owner, owner, lv);
  if (amount !== undefined) hit.attr[BattleAttr._final_atk_] = amount;
  if (spreads) hit.attr[BattleAttr._final_atk_] = spread(hit.attr[BattleAttr._final_atk_]!, tn, targets.length);

  const action = actions[D.dk1!];
  for (let i = 0; i < targets.length; i++) {
    const target = targets[i]!;
    const last = end && i === targets.length - 1;
    // Targets that died before the blow get no damage and set off no skills, but the action's
    // hooks still run, so `afterHit` can rely on seeing the last target.
    if (target.hp <= 0) {
      action?.beforeHit?.(logic, cast, target);
      action?.afterHit?.(logic, cast, target, false, last);
      continue;
    }
    // Whether there is an amount depends on the row alone, so no target is struck with the value
    // worked out for another.
    const byTarget = shared(shares, 2, target, owner, lv);
    if (byTarget !== undefined)
      hit.attr[BattleAttr._final_atk_] = spreads ? spread(byTarget, tn, targets.length) : byTarget;
    action?.beforeHit?.(logic, cast, target);
    const killed = logic.attackTarget(hit, target, BattleDamageEffType.SkillDamage, D);
    action?.afterHit?.(logic, cast, target, killed, last);
    logic.invokeSkill(8, target, owner, 2);
    logic.invokeSkill(28, undefined, target, 2, undefined, D.type);
  }
  // Once for the owner per call, after all targets and even if none of them was alive.
  logic.invokeSkill(28, undefined, owner, 1, undefined, D.type);
}

const percentOf = (attack: number, percent: PerLevel | undefined, lv: number) =>
  percent ? attack * perLevel(percent[0], percent[1], lv) * 0.01 : 0;

/** The attacking side of a skill's blow, with the owner's attributes as they are now. */
function setHit(hit: BattleHit, { D, owner, lv }: BattleSkill): BattleHit {
  const a = owner.attr;
  const to = hit.ownAttr();
  const attack = a[BattleAttr._final_atk_]!;
  const inc = a[BattleAttr._demageInc_]! + a[BattleAttr._skillDemageInc_]!;
  to[BattleAttr._hit_] = a[BattleAttr._hit_]!;
  to[BattleAttr._final_atk_] = percentOf(attack, D.vp1, lv) | 0;
  to[BattleAttr._breakDef_] = a[BattleAttr._breakDef_]! + (D.ws1 ?? 0);
  to[BattleAttr._crit_] = a[BattleAttr._crit_]!;
  to[BattleAttr._final_critDamage_] = 2 + 0.001 * a[BattleAttr._critDamage_]!;
  // Counted in thousandths: 250 gives 1.25, while -250 gives 1 / 1.25 = 0.8, so that reductions
  // approach 0 without reaching it.
  to[BattleAttr._final_skillDemageInc_] = inc >= 0 ? 1 + 0.001 * inc : 1 / (1 - 0.001 * inc);
  to[BattleAttr._final_skillfDemageInc_] = a[BattleAttr._fDamageInc_]! + a[BattleAttr._skillFDamageInc_]!;
  to[BattleAttr._final_modeDemageInc_] = a[BattleAttr._final_modeDemageInc_]!;
  to[BattleAttr._Kill_base_] = a[BattleAttr._Kill_base_]!;
  to[BattleAttr._blood_] = a[BattleAttr._blood_]!;
  // Comes out as 0 when the row has no `dl1`.
  hit.maxDamage = Math.floor(percentOf(attack, D.dl1, lv));
  hit.hurtType = D.hk1 ?? 0;
  hit.igShieldPro = D.hd1 ?? 0;
  hit.caster = owner;
  return hit;
}
