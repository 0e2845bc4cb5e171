// What the shop earns by itself: for screens and for the server.
import { Setting, tab } from "#content/tab";
import type { Afk } from "#content/tables/afk";
import type { Price } from "../uikit/itemRules";

/** The last row whose stage has been reached; none below the first. */
export function incomeRow(stageId: number): Afk | undefined {
  let id = 0;
  while ((tab.afk[id + 1]?.stage ?? Infinity) <= stageId) id++;
  return tab.afk[id];
}

/** Everything earned in so many seconds, in whole pieces. */
export function income({ gold, time1, award, atime }: Afk, seconds: number): Price[] {
  const earned: Price[] = [
    [1, Math.floor((gold * seconds) / time1)],
    ...award.map(([item, count]): Price => [item, Math.floor((count * seconds) / atime)]),
  ];
  return earned.filter(([, count]) => count > 0);
}

/** Seconds since the last take that count. */
export const workedTime = (takeTime: number, now: number, most: number = Setting[201]): number =>
  Math.min(Math.max(now - takeTime, 0), most);
