// The calendars of the ladders, for screens and for the server. All in seconds; a zone is what it is ahead of UTC.
import type { Table } from "#content/tab";
import { readTime } from "#shared/dates/days";

/** When clocks at the server show this. */
export const timeAt = (text: string, zone: number): number => Date.UTC(...readTime(text)) / 1000 - zone;

/** The season that began last, a row's id; 0 before the first. Rows count from 1. */
export function seasonAt(calendar: Table<{ ot: string }>, now: number, zone: number): number {
  let [begun, later] = [0, Object.keys(calendar).length + 1];
  while (later - begun > 1) {
    const middle = Math.floor((begun + later) / 2);
    if (timeAt(calendar[middle]!.ot, zone) <= now) begun = middle;
    else later = middle;
  }
  return begun;
}
