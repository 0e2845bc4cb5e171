// What the shop earns by itself: for screens and for the server.
import { Setting, tab } from "#content/tab";
import type { Afk } from "#content/tables/pve/afk";
import type { Price } from "#uikit/itemRules";

/** The last row whose stage has been reached; none below the first. */
export function incomeRow(stageId: number): Afk | undefined {
  let id = 0;
  while ((tab.afk[id + 1]?.stage ?? Infinity) <= stageId) id++;
  return tab.afk[id];
}

/** What so many seconds earn: gold and two items, down to parts of a piece. */
export const earnings = ({ gold, time1, award, atime }: Afk, seconds: number): [gold: Price, ...items: Price[]] => [
  [1, (gold * seconds) / time1],
  ...award.map(([item, count]): Price => [item, (count * seconds) / atime]),
];

/** Parts of a piece that were earned before, by item. */
export type Begun = { [item: number]: number };

/** The same in whole pieces. What is begun of the next ones goes into `begun`, so that nobody loses by coming often. */
export function income(row: Afk, seconds: number, begun: Begun = {}): Price[] {
  const whole = earnings(row, seconds).map(([item, earned]): Price => {
    const all = (begun[item] ?? 0) + earned;
    // Three thirds are a whole, whatever the computer makes of them.
    const count = Math.floor(all + 1e-9);
    begun[item] = Math.max(all - count, 0);
    return [item, count];
  });
  return whole.filter(([, count]) => count > 0);
}

/** A box of this type holds so many minutes of work. */
const WORK = 2;
const minutesIn = (item: number): number => {
  const { type, reward } = tab.itemGift[item] ?? {};
  return type === WORK ? reward![0]![1] : 0;
};

/** What rewards bring at this stage: boxes of work turn into what is earned there, and each item comes once. */
export function paidOut(rewards: readonly Price[], stageId: number, begun?: Begun): Price[] {
  const minutes = rewards.reduce((sum, [item, count]) => sum + count * minutesIn(item), 0);
  const earned = minutes ? income(incomeRow(stageId)!, minutes * 60, begun) : [];
  const total = new Map<number, number>();
  for (const [item, count] of [...rewards.filter(([item]) => !minutesIn(item)), ...earned])
    total.set(item, (total.get(item) ?? 0) + count);
  return [...total];
}

/** Seconds since the last take that count. */
export const workedTime = (takeTime: number, now: number, most: number = Setting[201]): number =>
  Math.min(Math.max(now - takeTime, 0), most);
