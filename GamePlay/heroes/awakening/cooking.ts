// Where a hero's awakening stands, as the stove shows it.
import type { Awakening } from "#content/tables/heroes/heroHang";
import { format, I18N } from "#main/text";
import { written } from "#uikit/numbers";
import type { HeroRecord } from "../models/records";
import { awakeningRow, isFullyAwake, mayPass, PER_STAGE, skillLevels } from "../rules/awakening";

export interface Cooking {
  /** 1 to 5. */
  stage: number;
  /** Its dishes, the pot last, and the steps that each has taken. */
  dishes: { row: Awakening; done: number }[];
  /** The one that cooks now, from 0. */
  at: number;
  /** What can be done: the next step, the next stage, nothing any more. */
  next: "step" | "stage" | "nothing";
}
export type Awake = Pick<HeroRecord, "id" | "HeroAwakenId" | "HeroAwakenProgress">;

export function cookingOf({ id, HeroAwakenId: now, HeroAwakenProgress: done }: Awake): Cooking {
  const row = awakeningRow(id, now)!;
  const before = (row.stage - 1) * PER_STAGE;
  const next = isFullyAwake(row, done) ? "nothing" : mayPass(row, done) ? "stage" : "step";
  return {
    stage: row.stage,
    dishes: Array.from({ length: PER_STAGE }, (_, i) => {
      const n = before + i + 1;
      const dish = awakeningRow(id, n)!;
      return { row: dish, done: n < now ? dish.times : n === now ? done : 0 };
    }),
    at: now - before - 1 + (next === "step" && done === row.times ? 1 : 0),
    next,
  };
}

const share = (perMille: number): string => format(I18N("攻击、生命 +{0}%"), written(perMille / 10));
/** What each step of an awakening adds. */
export const stepGift = ({ atk }: Awakening): string => share(atk);
/** What a whole stage brings: levels for all skills, which count from its beginning, or strength. */
export function stageGift(hero: number, stage: number): string {
  const last = awakeningRow(hero, stage * PER_STAGE)!;
  const before = awakeningRow(hero, (stage - 1) * PER_STAGE);
  const levels = skillLevels(last) - (before ? skillLevels(before) : 0);
  return levels ? format(I18N("全技能等级 +{0}"), levels) : share(PER_STAGE * last.times * last.atk);
}
