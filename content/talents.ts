// What talents are about, and what makes them grow.
import { TaskCond } from "#content/tables/pve/taskContent";

export const TalentType = {
  /** Things that can be bought more often a day: quick shifts, speed-ups, appraisals, tries in both dungeons. */
  QuickWork: 3,
  SpeedUps: 4,
  Appraisals: 17,
  GoldTouches: 15,
  /** Of the shop that has something else every morning. */
  Restocks: 16,
  GoldTries: 30,
  PraiseTries: 31,
  /** More free tries against the guild's boss. */
  BossTries: 33,
  /** An attribute for all heroes; for those of job n it is 24 + n. */
  Heroes: 13,
  /** Seconds more of idle income, and more of it in thousandths. */
  IncomeTime: 14,
  Income: 22,
  /** The highest speed of battles. */
  Speed: 21,
  /** Something every day in one of the places that the player goes to. */
  DailyGift: 29,
  /** Cards for the live show come back faster. */
  LiveCards: 34,
} as const;
/** What methods count: the same that tasks count. */
export const counted: { readonly [method: number]: number } = {
  101: TaskCond.LevelUp,
  102: TaskCond.WinStage,
  103: TaskCond.TakeIncome,
  104: TaskCond.QuickWork,
  105: TaskCond.BeatBoss,
  106: TaskCond.Tower,
  107: TaskCond.Hire,
  108: TaskCond.Sweep,
};
