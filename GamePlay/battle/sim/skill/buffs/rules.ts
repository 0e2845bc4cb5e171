import type { SkillBuff } from "#content/tables/skills/skillBuff";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { BuffCondition } from "../types";
import { enterEffect, leaveEffect } from "./buffs";
import { tagById } from "./tags";

/** By condition: whether a conditional buff of the holder is in effect. */
const conditions: { [kind: number]: ((holder: BattleAgent, co: any) => boolean) | undefined } = {
  1: ({ shields, armors }) => !!shields?.size || !!armors?.size,
  2: (holder, [, mode, field, values]) => {
    let has = false;
    for (const buff of holder.buffs!.values()) has ||= values.includes(tagById(buff.D, field));
    return mode === 1 ? has : mode === 2 && !has;
  },
  3: ({ hp, maxhp }, [, mode, percent]) =>
    mode === 1 ? hp / maxhp < 0.01 * percent : mode === 2 && hp / maxhp > 0.01 * percent,
};

/** Puts the holder's conditional buffs of a kind into effect or out of it. */
export function RefreshBuffEffect(logic: BattleLogic_Skill, holder: BattleAgent, kind: number): void {
  const waiting = holder.effectBuff[kind];
  if (waiting) for (const [row, entry] of waiting) refresh(logic, holder, kind, row, entry);
}

function refresh(logic: BattleLogic_Skill, holder: BattleAgent, kind: number, row: number, entry: BuffCondition): void {
  const buff = holder.buffs?.get(row);
  if (!buff) return;
  const holds = conditions[kind]!(holder, entry.co);
  if (holds && !buff.inEffect) enterEffect(logic, buff, entry);
  else if (!holds && buff.inEffect) leaveEffect(logic, buff, entry);
}

/** By kind of dispel rule: whether it is met. */
const dispels: { [kind: number]: ((holder: BattleAgent, xs: any, removed?: SkillBuff) => boolean) | undefined } = {
  2: () => true,
  3: (_holder, [, field, values], removed) => values.includes(tagById(removed!, field)),
  4: ({ hp, maxhp }, [, mode, percent]) =>
    mode === 1 ? (hp / maxhp) * 100 <= percent : mode === 2 && (hp / maxhp) * 100 >= percent,
};

/** Removes the holder's buffs whose own rule of this kind ends them now. */
export function dispelBuffByType(
  logic: BattleLogic_Skill,
  holder: BattleAgent,
  kind: number,
  removed?: SkillBuff,
): void {
  const rules = holder.dispelBuff[kind];
  if (!rules) return;
  for (const [row, xs] of rules) {
    const buff = holder.buffs?.get(row);
    if (buff && dispels[kind]!(holder, xs, removed)) logic.RemoveBuff(buff);
  }
}

/** Whether an agent has (mode 1) or lacks (mode 2) buffs with a tag. */
export function passesTag([mode, field, value]: readonly number[], { buffTag1, buffTag2, buffTag3 }: BattleAgent) {
  const tags = field === 1 ? buffTag1 : field === 2 ? buffTag2 : field === 3 ? buffTag3 : undefined;
  if (!tags) return false;
  return mode === 1 ? !!tags.get(value!) : mode === 2 && !tags.get(value!);
}
