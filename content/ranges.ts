// What places on a ladder are worth: ranges from the first place on, without gaps.
import type { TableData } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

export interface RankReward {
  range: [first: number, last: number];
  reward: Price[];
}

/** By the last place of each range. */
export function ranges(...rows: [last: number, ...reward: Price[]][]): TableData {
  const row = ([last, ...reward]: [number, ...Price[]], i: number) => ({
    range: [(rows[i - 1]?.[0] ?? 0) + 1, last] as RankReward["range"],
    reward,
  });
  return table<RankReward>(Object.fromEntries(rows.map((of, i) => [i + 1, row(of, i)])));
}
