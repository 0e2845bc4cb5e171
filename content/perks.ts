// What VIP levels make better, step by step. Each step is a talent: rows 601 and up.
import { TalentType } from "#content/talents";

const HOUR = 3600;
const steps = {
  hours: [TalentType.IncomeTime, HOUR],
  income: [TalentType.Income, 50],
  shifts: [TalentType.QuickWork, 1],
  restocks: [TalentType.Restocks, 1],
  pops: [TalentType.GoldTouches, 1],
  speedUps: [TalentType.SpeedUps, 2],
  appraisals: [TalentType.Appraisals, 2],
  vault: [TalentType.GoldTries, 1],
  party: [TalentType.PraiseTries, 1],
} as const;
export type Perk = keyof typeof steps;

const FIRST = 601;
const names = Object.keys(steps) as Perk[];
/** The talent that one step is. */
export const perkId = (perk: Perk): number => FIRST + names.indexOf(perk);
export const perkTalents = names.map((name) => ({ id: perkId(name), type: steps[name][0], value: steps[name][1] }));
