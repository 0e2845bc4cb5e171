// What stands in a hero's skill slots: the star decides the skill and its level, the stage opens the slot.
import { tab } from "#content/tab";
import { getSlotSteps } from "../../battle/fighters/skillLists";
import { topStar } from "./growthRules";

export interface HeroSkill {
  /** The slot, 1 to 4. */
  Id: number;
  skillId: number;
  level: number;
  /** What it reaches with the last star. */
  maxLevel: number;
  /** Its place in the row of skills that stars turn it into. */
  index: number;
  lock: boolean;
}
export type HeroSkills = { [slot: number]: HeroSkill };
export const slots = [1, 2, 3, 4] as const;
export type Slot = (typeof slots)[number];

/** The stage that opens a slot for a job. */
export function slotStage(job: number, slot: number): number {
  const opens = Object.keys(tab.heroStage).filter((stage) => {
    const gift = tab.heroStage[stage]![`c${job}` as "c1"];
    return gift?.[0] === 1 && gift[1] === slot;
  });
  return Number(opens.at(-1) ?? 0);
}

/** The same for all: by job, counted from 0, and by slot. */
export const skillStages = (): number[][] =>
  [1, 2, 3, 4, 5].map((job) => [0, ...slots].map((slot) => slotStage(job, slot)));

export function heroSkills(heroId: number, star: number, stage: number): HeroSkills {
  const row = tab.heroBase[heroId]!;
  const [now, most] = [getSlotSteps(row, star), getSlotSteps(row, topStar())];
  const skills: HeroSkills = {};
  for (const slot of slots) {
    const step = now[slot - 1];
    if (!step) continue;
    skills[slot] = {
      Id: slot,
      skillId: step.skill,
      level: step.level,
      maxLevel: most[slot - 1]!.level,
      index: row[`s${slot}`]!.indexOf(step.skill),
      lock: stage < slotStage(row.lb1, slot),
    };
  }
  return skills;
}
