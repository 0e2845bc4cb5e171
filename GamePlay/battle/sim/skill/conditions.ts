/*
 * Decides whether an event really sets off a skill that waits for it. The table is keyed by
 * trigger code, and each test gets the row's `cond`, whose first entry is that code, so the tests
 * skip it when they unpack the list. Some tests merely compare; others keep running counts on the
 * skill itself (attackTimes, hurtHp, hurtHpTable, changeAgentCount), so asking twice about one
 * event would count it twice.
 */
import type { SkillHero } from "#content/tables/skills/skillHero";
import { BattleAgentType } from "../enums";
import type { BattleAgent, BattleBullet } from "../types";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { tagByCategory } from "./buffs/tags";
import type { BattleBuff, BattleSkill } from "./types";

/** What a trigger asks for besides the skill's own limits. `param` and `other` are what that trigger passes. */
type Condition<Other, Param> = (
  cond: any[],
  owner: BattleAgent,
  other: Other,
  param: Param,
  skill: BattleSkill,
  param2: number | undefined,
  logic: BattleLogic_Skill,
) => boolean;

/**
 * Without a row notFrom passes, since undefined differs from the code.
 */
type Row = Partial<SkillHero> | undefined;

/** Damage of one trigger-11 or -35 skill does not set off another. */
const notFrom = (code: number, row: Row) => row?.cond?.[0] !== code;

/** Crossing a share of the hit points downwards. */
function crossed(percent: number, { target, damage }: { target: BattleAgent; damage: number }): boolean {
  // The damage is already taken off hp, so it is added back for the share before the hit. With 450
  // of 1000 left after 100 damage, 55 falls to 45 and crosses 50; the next hit starts below 50 and
  // does not.
  const after = (target.hp / target.maxhp) * 100;
  const before = ((target.hp + damage) / target.maxhp) * 100;
  return after < percent && percent <= before;
}

export const conditions: { [code: number]: Condition<any, any> | undefined } = {
  /** Every n-th attack. */
  6: ([, n], _owner, _other, _param, skill) => {
    if (!n) return true;
    // With n 3 two attacks are refused, and the third passes and starts the count anew.
    if (++skill.attackTimes < n) return false;
    skill.attackTimes = 0;
    return true;
  },

  // A list that begins with 0 accepts any row; otherwise `by` chooses between comparing ids and
  // skill types.
  7: ([, by, list], _owner, _other, row: SkillHero) =>
    (by === 1 && (list[0] === 0 || list.includes(row.id))) || (by === 2 && (list[0] === 0 || list.includes(row.type))),

  8: ([, kind], _owner, _other, hitBy: number) => kind === 3 || hitBy === kind,

  11: (_cond, _owner, _other, row: Row) => notFrom(11, row),

  15: ([, side], owner, dead: BattleAgent) =>
    (side === 1 && dead.camp === owner.camp) || (side === 2 && dead.camp !== owner.camp),

  18: ([, who, percent], owner, _other, hurt: { target: BattleAgent; damage: number }) => {
    const { target } = hurt;
    // 1 is the owner itself, 2 anyone in the owner's camp, 3 the opposing camp (camps are 1 and 2,
    // hence 3 minus the camp). For 2 the owner must be a hero, for 3 a hero or a boss pawn.
    const concerned =
      who === 1
        ? owner === target
        : who === 2
          ? owner.camp === target.camp && owner.type === BattleAgentType.Hero
          : who === 3 &&
            owner.camp === 3 - target.camp &&
            (owner.type === BattleAgentType.Hero || (owner.type === BattleAgentType.Pawn && !!owner.boss));
    return concerned && crossed(percent, hurt);
  },

  // Side 1 means the other camp and 2 the own one, the reverse of triggers 15 and 28. Left out,
  // side is 4, the owner alone.
  20: ([, field, value, stacks = 0, side = 4], owner, target: BattleAgent, buff: BattleBuff) => {
    if (side === 1 && target.camp === owner.camp) return false;
    if (side === 2 && target.camp !== owner.camp) return false;
    if (side === 4 && target !== owner) return false;
    return buff.count >= stacks && tagByCategory(buff.D, field) === value;
  },

  22: ([, side, kind, sign], owner, agent: BattleAgent, change: number) => {
    if (side === 1 ? agent.camp === owner.camp : side !== 2 || agent.camp !== owner.camp) return false;
    if (sign === 1 ? !(change > 0) : sign !== 2 || !(change < 0)) return false;
    return (kind === 1 && agent.type === BattleAgentType.Hero) || (kind === 2 && agent.type === BattleAgentType.Pawn);
  },

  /** Once for every share of the hit points lost; the further times are dispatched from here. */
  23: ([, percent], owner, other, damage: number, skill, _param2, logic) => {
    skill.hurtHp += damage;
    const threshold = owner.maxhp * percent * 0.01;
    // A threshold of zero would keep the loop below running for ever; the negated comparisons also
    // refuse NaN.
    if (!(threshold > 0) || !(skill.hurtHp >= threshold)) return false;
    do {
      // Taken off before the dispatch, which passes 0 damage and so merely spends what is left. At
      // a threshold of 100, a loss of 250 passes twice and leaves 50.
      skill.hurtHp -= threshold;
      logic.invokeSkill(23, owner, other, 0);
    } while (skill.hurtHp >= threshold);
    return true;
  },

  /** Damage taken within the last seconds. */
  24: ([, seconds, percent], owner, _other, damage: number, skill, _param2, logic) => {
    const now = (logic.tick * 0.001) | 0;
    const bySecond = (skill.hurtHpTable ??= new Map());
    bySecond.set(now, (bySecond.get(now) ?? 0) + damage);
    let sum = 0;
    // Damage is summed in whole seconds. At second 10 with a window of 3, seconds 7 to 10 still
    // count.
    for (const [second, hurt] of bySecond)
      if (second < now - seconds) bySecond.delete(second);
      else sum += hurt;
    if (!((sum / owner.maxhp) * 100 >= percent)) return false;
    // Damage that has set off the skill must not count towards the next time.
    bySecond.clear();
    return true;
  },

  26: ([, side, mode, n], owner, agent: BattleAgent, change: number, skill) => {
    if (side !== 2 || agent.camp !== owner.camp || (mode !== 1 && mode !== 2)) return false;
    skill.changeAgentCount += change;
    // The count is net: in mode 1 with n 3, the changes +1, +1, -1, +1, +1 pass at the fifth. Mode
    // 2 looks for losses instead.
    if (!((mode === 1 ? skill.changeAgentCount : -skill.changeAgentCount) >= n)) return false;
    skill.changeAgentCount = 0;
    return true;
  },

  27: ([, kind], _owner, _other, healedBy: number) => kind === 1 || healedBy === kind,

  28: ([, whose, role, kind], owner, agent: BattleAgent, didRole: number, _skill, didKind) =>
    didRole === role &&
    didKind === kind &&
    ((whose === 1 && agent.camp === owner.camp) ||
      (whose === 2 && agent.camp !== owner.camp) ||
      (whose === 3 && agent === owner)),

  // Rule 1 leaves the owner out here, while in trigger 33 it admits nobody else.
  29: ([, field, values, rule], owner, target: BattleAgent, buff: BattleBuff) =>
    !(rule === 1 && target === owner) && values.includes(tagByCategory(buff.D, field)),

  /** The hits of the window are remembered as one, so more than one is never counted. */
  30: ([, _window, n]) => n <= 1,

  32: (_cond, _owner, _other, bullet: BattleBullet) => !bullet.hits?.size,

  33: ([, field, values, rule], owner, agent: BattleAgent, buff: BattleBuff) => {
    if (rule === 1 && agent !== owner) return false;
    if (rule === 2 && agent.camp !== owner.camp) return false;
    if (rule === 3 && agent.camp === owner.camp) return false;
    return values.includes(tagByCategory(buff.D, field));
  },

  35: (_cond, owner, healed: BattleAgent, row: Row) => notFrom(35, row) && healed.camp === owner.camp,
};
