// What items cost and how tickets come back: for screens and for the server.
import type { Price } from "#content/rows";
import { mostAt, type Recovery } from "./recovery";

export type { Price };

/** The same thing from several places is one thing, and more of it. */
export function summed(rewards: readonly Price[]): Price[] {
  const all = new Map<number, number>();
  for (const [id, count] of rewards) all.set(id, (all.get(id) ?? 0) + count);
  return [...all];
}

export interface Recovering {
  count?: number;
  /** Server time in seconds from which it recovers. */
  lastTime?: number;
}

/** Units that came back since `lastTime`, and how many there are now. A count above the most stays. */
export function recovered({ count = 0, lastTime }: Recovering, row: Recovery, now: number) {
  const at = (time: number) => {
    const most = mostAt(row, time);
    const units = lastTime ? Math.min(Math.max(Math.floor((time - lastTime) / row.wait), 0), most) : 0;
    return { units, count: count >= most ? count : Math.min(count + units, most) };
  };
  const last = at(now);
  return now > row.until ? { units: last.units, count: Math.max(last.count, at(row.until).count) } : last;
}

/** The entry once so many have been taken, or added; a unit that is half recovered is not lost. */
export function recoveringAfter(entry: Recovering, row: Recovery, now: number, change: number): Required<Recovering> {
  const { units, count } = recovered(entry, row, now);
  const running = entry.lastTime && count < mostAt(row, now);
  return { count: count + change, lastTime: running ? entry.lastTime! + units * row.wait : now };
}

/** [total, item] of the next `times` purchases: each has its price, the last price holds for all further ones. */
export function purchaseCost(ladder: readonly Price[], bought: number, times: number): [total: number, item: number] {
  let total = 0;
  for (let n = bought; n < bought + times; n++) total += ladder[Math.min(n, ladder.length - 1)]![1];
  return [total, ladder[0]![0]];
}

/** How many of the next purchases so much money pays. */
export function affordable(ladder: readonly Price[], bought: number, money: number): number {
  let [times, left] = [0, money];
  for (let n = bought; n < ladder.length; n++, times++) if ((left -= ladder[n]![1]) < 0) return times;
  return times + Math.floor(left / ladder.at(-1)![1]);
}
