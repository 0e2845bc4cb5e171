import { tab } from "#content/tab";
import type { FighterInfo } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { BattlePlayerSkill } from "../types";

/** Skills in slots before this one are the side's own; linked and added ones come from here on. */
export const OWN_SLOTS = 5;

/** Gives a side its player skills. Each brings the skills that are cast along with it. */
export function fillPlayerSkills(
  logic: BattleLogic_Skill,
  camp: 1 | 2,
  { skills, addPlayerSkills }: FighterInfo,
): void {
  const slots = logic.playerSkills[camp];
  let next = OWN_SLOTS;
  const fill = (id: number, level: number | undefined, lock: boolean, slot: number | undefined) => {
    const D = tab.skillPlayer[id];
    if (!D) return;
    const at = slot ?? next++;
    slots[at] = new BattlePlayerSkill(id, level ?? 1, !lock, D, at, false);
    for (const linked of D.skills ?? []) {
      const row = tab.skillPlayer[linked];
      if (!row) continue;
      slots[next] = new BattlePlayerSkill(linked, level ?? 1, !lock, row, next, true);
      (logic.playerSkillLinks[camp][at] ??= []).push(next++);
    }
  };
  skills?.forEach((skill, slot) => {
    if (skill) fill(skill.id, skill.level, !!skill.lock, slot);
  });
  for (const [id, level] of addPlayerSkills ?? []) fill(id, level, false, undefined);
}
