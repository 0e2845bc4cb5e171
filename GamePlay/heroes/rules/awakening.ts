// A hero at the last star awakens: six awakenings to a stage, each in several steps.
import { tab } from "#content/tab";
import type { Awakening } from "#content/tables/heroes/heroHang";
import { Lang } from "#main/text";
import type { HeroRecord } from "../models/records";

export const PER_STAGE = 6;
const LAST_STAGE = 5;
const LAST_OF_STAGE = 3;
/** From the first stage on. */
export const stageColors = ["#a6ff8a", "#44b9ea", "#f83cff", "#ff7f01", "#ff2727"];

export const awakeningRow = (hero: number, awakening: number): Awakening | undefined =>
  awakening ? tab.heroHang[hero * 100 + awakening] : undefined;

export const isFullyAwake = ({ stage, size, times }: Awakening, progress: number): boolean =>
  stage === LAST_STAGE && size === LAST_OF_STAGE && progress === times;

/** The last of its stage is complete: the next stage begins without a price. */
export const mayPass = ({ stage, size, times }: Awakening, progress: number): boolean =>
  stage < LAST_STAGE && size === LAST_OF_STAGE && progress === times;

/** The awakening to which the next step belongs. */
export function nextStep(hero: number, awakening: number, progress: number): Awakening | undefined {
  const now = awakeningRow(hero, awakening);
  return now?.times === progress ? awakeningRow(hero, awakening + 1) : now;
}

/** Levels that an awakening adds to all skills of its hero. */
export const skillLevels = ({ skill = 0, skillA = 0 }: Awakening): number => skill + skillA;
/** The same for where a hero stands, in the colour of the last complete stage. */
export function skillBonus({
  id,
  HeroAwakenId,
  HeroAwakenProgress,
}: Pick<HeroRecord, "id" | "HeroAwakenId" | "HeroAwakenProgress">): { levels: number; color: string } {
  const row = awakeningRow(id, HeroAwakenId);
  if (!row) return { levels: 0, color: stageColors[0]! };
  const complete = row.size === LAST_OF_STAGE && row.times === HeroAwakenProgress;
  return {
    levels: skillLevels(row),
    color: stageColors[Math.max(0, row.stage - (complete ? 1 : 2))]!,
  };
}

export interface AwakeningLabel {
  proStr: string;
  color: string;
  stage: number;
}
/** "开挂 +2": the stage, and how many awakenings of it are complete. */
export function awakeningLabel(awakening: number, progress: number, { stage, times }: Awakening): AwakeningLabel {
  const done = ((awakening - 1) % PER_STAGE) + (progress === times ? 1 : 0);
  return { proStr: Lang(`HERO_HANG_${stage}`) + (done ? ` +${done}` : ""), color: stageColors[stage - 1]!, stage };
}
