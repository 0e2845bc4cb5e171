import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { BattlePlayerSkill } from "../types";
import { OWN_SLOTS } from "./slots";

/** Whether a player skill can be cast. */
export enum PlayerSkillStatus {
  Ready = 1,
  Locked,
  /** Before its first time. */
  Waiting,
  /** Cooling down, or never cast by request. */
  CoolingDown,
}

export function checkPlayerSkill({ tick }: BattleLogic_Skill, skill: BattlePlayerSkill): PlayerSkillStatus {
  if (!skill.unLock) return PlayerSkillStatus.Locked;
  if (tick < skill.cdPre) return PlayerSkillStatus.Waiting;
  if (tick < skill.castT || skill.D.bs) return PlayerSkillStatus.CoolingDown;
  return PlayerSkillStatus.Ready;
}

/** Casts that come by themselves: a skill that is ready in one tick is asked for in the next and cast in the one after. */
export function UpdateAutoCastSkill(logic: BattleLogic_Skill): void {
  for (let camp = 1; camp <= 2; camp++) {
    const slots = logic.playerSkills[camp]!;
    const armed = logic.autoCastArmed[camp]!;
    for (let slot = logic.autoCastSkill[camp] ? 0 : OWN_SLOTS; slot < slots.length; slot++) {
      const skill = slots[slot];
      if (!skill || skill.linkSkill) continue;
      const ready = checkPlayerSkill(logic, skill) === PlayerSkillStatus.Ready;
      if (armed[slot] && ready) {
        // Of several in a tick the last one stays; the others are still ready and come again.
        logic.autoCast.tick = logic.tick + logic.TickFrame;
        logic.autoCast.skillIndex = slot;
        logic.autoCast.camp = camp;
      }
      armed[slot] = !armed[slot] && ready;
    }
  }
}
