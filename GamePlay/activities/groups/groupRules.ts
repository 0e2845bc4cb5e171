// A group's week: which days have their gift, which can be taken, and which can be made up for.
import { Setting, tab } from "#content/tab";
import type { GroupDay } from "#content/tables/activities/campSign";

export interface GroupWeek {
  openId?: number;
  /** Days of it on which the player was here, and the day that it is. */
  loginDays?: number;
  openDays?: number;
  /** Taken for those, and for diamonds. */
  signDays: readonly number[];
  reSignDays: readonly number[];
}
export type DayState = "taken" | "waits" | "missed" | "ahead";

export const weekOf = (actId: number): GroupDay[] => (tab.activity[actId]?.task ?? []).map((id) => tab.campSign[id]!);

/** What the next day that is made up for costs; nothing when no more can be. */
export const makeUpPrice = ({ reSignDays }: GroupWeek): number | undefined => Setting[49001][reSignDays.length]?.[1];

/** By day, from 1 on. Each day here fills the first one that is free. */
export function statesOf(week: GroupWeek, length: number): DayState[] {
  const { loginDays = 0, openDays = 0, signDays, reSignDays } = week;
  const states = Array.from(
    { length },
    (_, i): DayState => (signDays.includes(i + 1) || reSignDays.includes(i + 1) ? "taken" : "ahead"),
  );
  for (let left = loginDays - signDays.length; left > 0; left--) {
    const free = states.indexOf("ahead");
    if (free < 0) break;
    states[free] = "waits";
  }
  const next = Math.min(loginDays + reSignDays.length + 1, openDays) - 1;
  if (states[next] === "ahead" && makeUpPrice(week)) states[next] = "missed";
  return states;
}
/** Days whose gifts wait. */
export const daysDue = (week: GroupWeek, length: number): number[] =>
  statesOf(week, length).flatMap((state, i) => (state === "waits" ? i + 1 : []));
