import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { SkillStep } from "#content/tables/heroes/heroStar";
import type { SkillAttr } from "#content/tables/skills/skillAttr";
import type { SkillEntry } from "../sim/types";
import { heroRow } from "./growth";
import type { ServerFighterInfo, SkillSlot } from "./server";
import type { GuildTechInfo } from "./union";

/** A skillBase row that gear or the side gives, from which source, and how many heroes may still take it (-1 all). */
export type ExtraSkill = [skill: number, level: number, slot: undefined, source: number, count?: number];
export type SkillLists = [active: SkillEntry[], attribute: SkillEntry[]];

/** Where skills come from. */
const ownSlot = 1;
const fixedList = 2;
const server = 5;
const treasures = 6;

/** Who brings skills: a hero with its slots, a main gun, or a table's row with its fixed lists. */
export interface SkillOwner {
  id?: number;
  star?: number;
  skills?: readonly SkillSlot[];
  jn?: [skill: number, level: number][];
  mainGunId?: number;
  s1?: number[];
  s2?: number[];
  s3?: number[];
  s4?: number[];
}
const slots = ["s1", "s2", "s3", "s4"] as const;

/** All skills of a fighter. `attrSkills` are those in effect: they grant and replace active ones. */
export function getSkillList(
  owner?: SkillOwner,
  extra: readonly ExtraSkill[] = [],
  attrSkills: readonly SkillEntry[] = [],
  prebuilt?: SkillLists,
  addLevel = 0,
): SkillLists {
  const lists: SkillLists = [[], []];
  /** Takes a skillBase row apart. */
  const add = (skill: number, level: number, slot: number | undefined, source: number, attributes = true) => {
    for (const [kind, id] of tab.skillBase[skill]?.skill ?? []) {
      if (kind === 1) lists[0].push([id, level, slot, source, owner?.id]);
      else if (attributes) lists[1].push([id, level, slot, source, owner?.id]);
    }
  };
  if (owner) {
    if (owner.skills) {
      const steps = getSlotSteps(heroRow(owner.id!), owner.star ?? 0);
      for (const state of owner.skills.slice(0, 4)) {
        const step = state && !state.lock ? steps[state.Id - 1] : undefined;
        if (step) add(step.skill, step.level + addLevel, state.Id, ownSlot);
      }
    }
    for (const [skill, level] of owner.jn ?? []) add(skill, level, undefined, fixedList, false);
    if (owner.mainGunId)
      for (const skill of tab.mainGun[owner.mainGunId]!.skill) add(skill, 1, undefined, fixedList, false);
    for (const slot of slots) for (const skill of owner[slot] ?? []) add(skill, 1, undefined, fixedList, false);
  }
  for (const [skill, level, , source] of extra) add(skill, level, undefined, source);
  if (prebuilt) lists[0].push(...prebuilt[0]);
  lists[0].push(...getGrantedSkills(attrSkills));
  return lists;
}

/** What each slot holds at a star: the last star that names a slot decides. */
export function getSlotSteps(row: HeroBase, star: number): ({ skill: number; level: number } | undefined)[] {
  const steps = slots.map((slot) => {
    const variants = row[slot];
    return variants?.length ? { skill: variants[0]!, level: 1 } : undefined;
  });
  for (let s = 1; s <= star; s++) {
    const raised: SkillStep | undefined = tab.heroStar[s]?.[`skilladd${row.qu as 1 | 2 | 3 | 4 | 5 | 6}`];
    const step = raised && steps[raised[0] - 1];
    if (!step) continue;
    const variants = row[slots[raised[0] - 1]!]!;
    step.level = raised[1];
    step.skill = variants[Math.min(raised[2], variants.length) - 1]!;
  }
  return steps;
}

function getGrantedSkills(attrSkills: readonly SkillEntry[]): SkillEntry[] {
  const granted = new Map<number, SkillEntry>();
  for (const [id, ...rest] of attrSkills)
    for (const [, skill] of tab.skillAttr[id]!.skill ?? []) granted.set(skill, [skill, ...rest]);
  for (const [id] of attrSkills)
    for (const [, replaced, , skill] of tab.skillAttr[id]!.reSkill ?? []) {
      const entry = granted.get(replaced);
      if (entry) entry[0] = skill;
    }
  return [...granted.values()];
}

export interface ExtendSkill {
  activeSkill: SkillEntry[];
  attrSkills: SkillEntry[];
  /** Attribute skills for a whole side: the own, the other. */
  campSkills: [SkillEntry[], SkillEntry[]];
}

/** A hero's skills with those of its gear. Takes its share of the side's extra skills. */
export function getExtendSkill(
  hero: SkillOwner,
  vehicleSkills: readonly ExtraSkill[] = [],
  sideSkills: readonly ExtraSkill[] = [],
  ownItemSkills: readonly ExtraSkill[] = [],
  addLevel = 0,
): ExtendSkill {
  const taken = sideSkills.filter((skill) => skill[4] !== 0);
  for (const skill of taken) skill[4]!--;
  const [activeSkill, attributes] = getSkillList(
    hero,
    [...vehicleSkills, ...ownItemSkills, ...taken],
    undefined,
    undefined,
    addLevel,
  );
  const actingOn = (c: number) => attributes.filter(([id]) => tab.skillAttr[id]!.c === c);
  return { activeSkill, attrSkills: actingOn(3), campSkills: [actingOn(1), actingOn(2)] };
}

/** Skills for all heroes of a side. */
export function getAddSkillEx(
  serverSkills: ServerFighterInfo["skills"],
  treasureSkills: readonly [id: number, level: number][],
  tech: GuildTechInfo,
): ExtraSkill[] {
  const extra = (id: number, level: number, source: number): ExtraSkill => [
    id,
    level,
    undefined,
    source,
    tab.skillBase[id]?.qd ?? -1,
  ];
  return [
    ...(serverSkills ?? []).filter(({ Id }) => Id).map(({ Id, level }) => extra(Id, level || 1, server)),
    ...treasureSkills.filter(([id]) => id).map(([id, level]) => extra(id, level, treasures)),
    ...tech.skills,
  ];
}

/** A battle, which knows both line-ups: how often an attribute skill counts for a hero. */
export interface AttrSkillCounter {
  countSkillAttrFunc(row: SkillAttr, camp: number, heroRow: HeroBase, entry: SkillEntry): number;
}

/** The attribute skills that take effect for a hero: its own as often as they count, the side's once. */
export function getAttrSkill(
  addSkill: SkillLists | undefined,
  sideSkills: readonly SkillEntry[] | undefined,
  camp: number,
  logic: AttrSkillCounter,
  row: HeroBase,
): SkillEntry[] {
  const times = (entry: SkillEntry) => logic.countSkillAttrFunc(tab.skillAttr[entry[0]]!, camp, row, entry);
  return [
    ...(addSkill?.[1] ?? []).flatMap((entry) => Array<SkillEntry>(times(entry)).fill(entry)),
    ...(sideSkills ?? []).filter((entry) => times(entry) !== 0),
  ];
}
