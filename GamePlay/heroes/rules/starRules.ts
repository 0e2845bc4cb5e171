// How far fragments lead.
import { tab } from "#content/tab";
import { topStar } from "./growthRules";

export interface StarsAhead {
  /** Stars that can be paid one after the other. */
  times: number;
  /** Their cost, and that of the first which can't be paid. The step onto the last star counts as the latter, too. */
  costCount: number;
  limitCost: number;
}

export function starsAhead(star: number, fragments: number): StarsAhead {
  let [times, total, limitCost] = [0, 0, 0];
  for (let s = star; s < topStar(); s++) {
    limitCost = tab.heroStar[s]!.cost!;
    total += limitCost;
    if (fragments < total) break;
    times++;
  }
  return { times, costCount: total - limitCost, limitCost };
}
/** What so many stars cost from here on. */
export function starsCost(star: number, times: number): number {
  let cost = 0;
  for (let s = star; s < star + times; s++) cost += tab.heroStar[s]!.cost!;
  return cost;
}
