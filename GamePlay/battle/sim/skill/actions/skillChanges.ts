import { ModifierKind } from "../modifiers";
import { addSkills } from "../skillTab";
import { onEach, perLevel } from "./action";

/** Replaces values of skill rows, for the targets. */
export const setSkillValues = onEach((_logic, target, { D }) => {
  for (const [id, values] of D.dkEx1!)
    for (const [key, value] of values) target.skillsEx?.setById(ModifierKind.Hero, id, key, value);
});

/** Replaces values of rows of any kind. */
export const setRowValues = onEach((_logic, target, { D }) => {
  for (const [kind, id, key, value] of D.dkEx1!) target.skillsEx?.setById(kind, id, key, value);
});

/** Changes values of all skills of a type. */
export const setTypeValues = onEach((_logic, target, { D }) => {
  const [type, kind, values] = D.dkEx1!;
  for (const [key, value] of values) target.skillsEx?.setByType(kind, type, key, value);
});

/** Shortens cooldowns for the rest of the battle, by each skill's own level. */
export const shortenCooldowns = onEach((_logic, target, { D }) => {
  const [type, floor, base, step] = D.dkEx1!;
  for (const skill of target.skills.values())
    if (skill.D.type === type && skill.checkT >= floor)
      skill.checkT = Math.max(floor, skill.checkT - perLevel(base, step, skill.lv));
});

/** Shortens the next cooldown of some skills. */
export const cutNextCooldown = onEach((_logic, target, { D, lv }) => {
  for (const skill of target.skills.values())
    for (const by of [2, 1])
      for (const [mode, key, base, step, floor = 0] of D.dkEx1!) {
        if (mode !== by || key !== (by === 2 ? skill.D.id : skill.D.type)) continue;
        skill.cdCut += perLevel(base, step, lv);
        skill.cdFloor = Math.min(skill.cdFloor, floor);
      }
});

/** Shortens cooldowns that run. */
export const cutCooldowns = onEach((logic, target, { D, lv }) => {
  const [mode, values, base, step] = D.dkEx1!;
  for (const skill of target.skills.values()) {
    if (skill.castT <= logic.tick) continue;
    if (mode === 1 && !values.includes(skill.D.type)) continue;
    if (mode === 2 && !values.includes(skill.D.id)) continue;
    skill.castT = Math.max(0, skill.castT - perLevel(base, step, lv));
  }
});

/** Grants skills for a time; one that the target has for a time lasts longer. */
export const grantSkills = onEach((logic, target, { D, lv }) => {
  for (const [id, ms] of D.dkEx1!) {
    let has = false;
    for (const skill of target.skills.values()) {
      if (skill.D.id !== id) continue;
      has = true;
      if (skill.endTime) skill.endTime += ms;
    }
    if (has) continue;
    const granted = logic.initSkill([[id, lv]], target);
    for (const skill of granted.skills.values()) skill.endTime = logic.tick + ms;
    addSkills(target, granted);
  }
});
