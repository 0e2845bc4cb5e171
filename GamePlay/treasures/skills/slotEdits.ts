// What becomes of the slots of a team when a skill is put into one, and of the other team's when it was there.
import type { TeamSkill } from "#proto/gen/messages";

export type Slots = { readonly [slot: number]: TeamSkill };
export const SLOTS = [1, 2, 3, 4] as const;

export const slotOf = (skills: Slots, id: number): number | undefined => SLOTS.find((slot) => skills[slot]?.id === id);

export interface Edit {
  skills: Slots;
  /** Only when the other team had the skill. */
  others?: Slots;
}
const without = (skills: Slots, slot: number): Slots =>
  Object.fromEntries(Object.entries(skills).filter(([key]) => Number(key) !== slot));
/** A slot gets what another one held, or is empty. */
const given = (skills: Slots, slot: number, skill: TeamSkill | undefined): Slots =>
  skill ? { ...skills, [slot]: { id: skill.id } } : without(skills, slot);

/** Slots don't close up: those that are left stay where they are. */
export const takenOut = (skills: Slots, slot: number): Edit => ({ skills: without(skills, slot) });

/** Whatever was there goes to where the skill comes from. */
export function putIn(skills: Slots, slot: number, id: number, others: Slots = {}): Edit {
  const before = skills[slot];
  const from = slotOf(skills, id);
  if (from === slot) return { skills };
  const moved = from ? given(skills, from, before) : skills;
  const there = slotOf(others, id);
  return {
    skills: { ...moved, [slot]: { id } },
    others: there ? given(others, there, before) : undefined,
  };
}
