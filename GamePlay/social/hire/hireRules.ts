// What hired Chefs earn, and who gets how much of it: for screens and for the server.
import { EMPLOYER_SHARE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { incomeRow, workedTime } from "../../pve/incomeRules";

/** What players read of how work began and ended, as the server numbers it. */
export enum Told {
  /** Somebody else has won a hired Chef away. */
  HelperWon = 1,
  Hired,
  LetGo,
  BrokeFree,
  HelperLeft,
}

const [PAY, FIGHTS, UNPAID] = [42_003, 42_004, 42_011] as const;
const HOUR = 3600;

/** What they bring. */
export const currency = (): number => Setting[PAY][0];
/** Fights about work that a player has a day. */
export const fightsADay = (): number => Setting[FIGHTS];
/** Seconds after which whoever has not been collected from stops earning. */
export const longestShift = (): number => Setting[UNPAID];
/** What an employer gets, in percent. */
export const sharePercent = (): number => Setting[EMPLOYER_SHARE] / 10;

/** What a player at this stage earns in an hour. */
export function hourlyPay(stageId: number): number {
  const { hire, atime3 } = incomeRow(stageId) ?? tab.afk[1]!;
  return (hire * Setting[PAY][1] * HOUR) / (1000 * atime3);
}
/** What they have earned since they were last collected from. */
export const earnedSince = (since: number, now: number, stageId: number): number =>
  Math.floor((hourlyPay(stageId) * workedTime(since, now, longestShift())) / HOUR);

/** What goes to the own employer of all that hired Chefs have earned. */
export const shareOf = (donated: number): number => Math.trunc((donated * Setting[EMPLOYER_SHARE]) / 1000);

/** At most so many work for somebody. */
export const PLACES = 5;
/** Whether a place is open. `stage`: the number that players read; `day`: of the server. */
export function isPlaceOpen(place: number, stage: number, day: number): boolean {
  const { condition, para } = tab.hireSlot[place]!;
  return [stage, day].every((reached, i) => !condition[i] || reached >= para[i]!);
}
