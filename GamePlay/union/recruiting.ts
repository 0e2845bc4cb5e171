// What it takes to look for members, and to leave.
import { DIAMONDS } from "#content/items";
import { Setting, tab } from "#content/tab";
import type { UnionCondition } from "#content/tables/union/unionCondition";

const [POSTS, WAITS, COINS] = [26026, 26016, 26017] as const;

/** Of the next post to the world, when so many were made today; nothing once all are. */
export function postPrice(made: number): [item: number, count: number] | undefined {
  const price = Setting[POSTS][made];
  return price === undefined ? undefined : [DIAMONDS, price];
}

/** Per mille of the union's coins that stay behind, and minutes until one can join again. Whoever leaves often waits as long as the last time. */
export function leavingCost(times: number): { coins: number; minutes: number } {
  const waits = Setting[WAITS];
  return { coins: Setting[COINS], minutes: waits[Math.min(times, waits.length - 1)]! };
}

const rows = () => Object.values(tab.unionCondition) as UnionCondition[];
/** What a union can ask for on a day of the server; 0: nothing. */
const around = ({ zhanli, span, num }: UnionCondition, step: number): number[] => {
  const [low, high] = [(zhanli * (1000 - span)) / 1000, (zhanli * (1000 + span)) / 1000];
  return Array.from({ length: num }, (_, i) => low + ((i + step) * (high - low)) / num);
};
const isDay =
  (day: number) =>
  ({ day1, day2 }: UnionCondition): boolean =>
    day1 <= day && day < day2;
/** In the settings of one that stands: without a fitting row the last one counts. */
export function powerLimits(day: number): number[] {
  const fitting = rows().filter(isDay(day));
  return (fitting.length ? fitting : rows().slice(-1)).flatMap((row) => [0, ...around(row, 0)]);
}
/** For a founder. */
export const foundersLimits = (day: number): number[] => [
  0,
  ...rows()
    .filter(isDay(day))
    .slice(0, 1)
    .flatMap((row) => around(row, 1)),
];
