import { BattleAttr, BattleMotion } from "../enums";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";
import { castSkill } from "./casts";
import { conditions } from "./conditions";
import { getSkillsEx, ModifierKind } from "./modifiers";
import { extraConditions } from "./targets/extraConditions";
import { getSkillPoints } from "./targets/points";
import type { BattleCaster, BattleSkill, TriggerOther } from "./types";

/**
 * Lets every skill that waits for this trigger try to cast: those of `agent`, or of the whole battle without one.
 * True when there are any and none failed. Skills filed meanwhile are tried too.
 */
export function invokeSkill(
  logic: BattleLogic_Skill,
  code: number,
  agent: BattleCaster | undefined,
  other?: TriggerOther,
  param?: unknown,
  immediate?: boolean,
  param2?: number,
): boolean {
  const waiting = (agent ?? logic).skillTab[code];
  if (!waiting) return false;
  let all = true;
  for (const skill of waiting)
    if (skill.owner.motion !== BattleMotion.Die && !checkSkill(logic, skill, other, param, immediate, param2))
      all = false;
  return all;
}

/** Every gate before a cast, in an order that decides which draws are made and which cooldowns are spent. */
function checkSkill(
  logic: BattleLogic_Skill,
  skill: BattleSkill,
  other: TriggerOther | undefined,
  param: unknown,
  immediate: boolean | undefined,
  param2: number | undefined,
): boolean {
  const { D, owner } = skill;
  const { tick } = logic;
  const { type } = D;
  if (skill.endTime && skill.endTime < tick) {
    logic.delectSkill(skill);
    return false;
  }
  if (owner.cantSkill > 0 && (type === 1 || type === 2)) return false;
  if (tick < skill.cdPre) return false;
  const extraUses = getSkillsEx(owner, ModifierKind.Hero, type, D.id, "nL", 0);
  if (skill.count >= 0 && skill.count + extraUses <= 0) return false;
  if (tick < skill.castT) return false;

  const code = D.cond[0];
  if (logic.randomN(100) > chance(skill, type)) {
    // A skill of every second would else try again at once.
    if (code === 1) skill.castT = tick + cooldown(skill, type);
    return false;
  }
  const condition = conditions[code];
  if (condition && !condition(D.cond, owner, other, param, skill, param2, logic)) return false;

  let wait = cooldown(skill, type);
  if (wait > skill.cdFloor) wait = Math.max(skill.cdFloor, wait - skill.cdCut);
  skill.cdCut = skill.cdFloor = 0;
  skill.castT = tick + wait;

  if (D.li && extraConditions[D.li[0]]?.(D.li, owner, other) === false) return false;
  const cast = getSkillPoints(logic, D, owner, other).length > 0;
  if (cast) castSkill(logic, skill, other, immediate, param, param2);
  if (skill.count > 0) skill.count--;
  return cast;
}

function chance(skill: BattleSkill, type: number): number {
  const { attr } = skill.owner;
  let percent = skill.pro;
  if (type === 2)
    percent = ((percent + attr[BattleAttr._skill2PerAdd_]!) * (1 + 0.001 * attr[BattleAttr._skill2PerPro_]!)) | 0;
  return getSkillsEx(skill.owner, ModifierKind.Hero, type, skill.D.id, "poss", percent);
}

function cooldown(skill: BattleSkill, type: number): number {
  return getSkillsEx(skill.owner, ModifierKind.Hero, type, skill.D.id, "cdL", skill.checkT);
}
