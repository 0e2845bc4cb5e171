import { tab } from "#content/tab";

export const DAYS = 7;
/** Of a day's gifts the player takes one. */
export const CHOICE = 2;
export const days = Array.from({ length: DAYS }, (_, i) => i + 1);

/** On how many days the player has been here, and which slices are eaten. */
export interface Week {
  openId?: number;
  login?: number;
  ids: readonly number[];
}

export const canTake = ({ login = 0, ids }: Week, day: number): boolean =>
  day >= 1 && day <= DAYS && day <= login && !ids.includes(day);

/** The one under the thumb: the first that waits, or the last that was eaten. */
export const dayInFront = (week: Week): number =>
  days.find((day) => canTake(week, day)) ?? Math.min(Math.max(week.login ?? 0, 1), DAYS);

/** Who sits in the ice: the second day's hero, until that day is over or its slice is eaten; then the last day's. */
export const inIce = ({ login = 0, ids }: Week): number => (login > 2 || ids.includes(2) ? DAYS : 2);

/** What is announced next, of those that this player has not seen announced: a day from today on. */
export const nextPoster = ({ login = 0 }: Week, wasShown: (day: number) => boolean): number | undefined =>
  days.find((day) => day >= login && !!tab.wcGift[day]?.showAd && !wasShown(day));
