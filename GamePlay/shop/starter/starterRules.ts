// The three days of the Starter: for its screen and for the server. Times are the server's, in seconds.
import type { ActFirstRcg } from "#proto/gen/messages";
import { DAY_SECS } from "#shared/dates/days";

type Record = Partial<Pick<ActFirstRcg, "activeTime" | "ids">>;
export const DAYS = 3;

/** Its days begin with the purchase; 0 before it. */
export const dayOf = ({ activeTime = 0 }: Record, now: number): number =>
  activeTime && Math.max(Math.ceil((now - activeTime) / DAY_SECS), 1);
/** Days whose gifts wait. */
export function waiting(record: Record, now: number): number[] {
  const begun = Math.min(dayOf(record, now), DAYS);
  return Array.from({ length: begun }, (_, i) => i + 1).filter((day) => !record.ids?.includes(day));
}
export const isEmpty = ({ ids = [] }: Record): boolean => ids.length >= DAYS;
