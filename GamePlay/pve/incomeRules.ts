// What the shop earns by itself: for screens and for the server.
import { IDLE_SECONDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Afk } from "#content/tables/pve/afk";
import { type Price, summed } from "#shared/itemRules";

/** The last row whose stage has been reached; none below the first. */
export function incomeRow(stageId: number): Afk | undefined {
  let id = 0;
  while ((tab.afk[id + 1]?.stage ?? Infinity) <= stageId) id++;
  return tab.afk[id];
}

/** What others add to it. */
export interface Bonus {
  /** More gold, in thousandths; more of the first item, an hour. */
  rate1: number;
  exrt2: number;
  /** More of everything, in thousandths. */
  all: number;
  /** Items of which one comes every few hours. */
  drops: readonly number[];
}
export const noBonus: Bonus = { rate1: 0, exrt2: 0, all: 0, drops: [] };
const HOUR = 3600;
/** Seconds for one of each drop. */
const DROP = 6 * HOUR;

/** What so many seconds earn: gold, two items and whatever drops, down to parts of a piece. */
export function earnings(
  { gold, time1, award, atime }: Afk,
  seconds: number,
  { rate1, exrt2, all, drops }: Bonus = noBonus,
): [gold: Price, first: Price, second: Price, ...drops: Price[]] {
  const [[first, firstCount], [second, secondCount]] = award;
  const more = 1 + all / 1000;
  return [
    [1, ((gold * seconds) / time1) * (more + rate1 / 1000)],
    [first, (firstCount * seconds * more) / atime + (exrt2 * seconds) / HOUR],
    [second, (secondCount * seconds * more) / atime],
    ...drops.map((item): Price => [item, seconds / DROP]),
  ];
}

/** Parts of a piece that were earned before, by item. */
export type Begun = { [item: number]: number };

/** The same in whole pieces. What is begun of the next ones goes into `begun`, so that nobody loses by coming often. */
export function income(row: Afk, seconds: number, begun: Begun = {}, bonus?: Bonus): Price[] {
  const whole = earnings(row, seconds, bonus).map(([item, earned]): Price => {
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
  return summed([...rewards.filter(([item]) => !minutesIn(item)), ...earned]);
}

/** Seconds since the last take that count. */
export const workedTime = (takeTime: number, now: number, most: number = Setting[IDLE_SECONDS]): number =>
  Math.min(Math.max(now - takeTime, 0), most);
