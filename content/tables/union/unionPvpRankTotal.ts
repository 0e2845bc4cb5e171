import { DIAMONDS, GUILD_COINS, POLISH } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a guild's place at the end of a week of wars is worth to each member. */
export interface UnionPvpRankTotal {
  id: number;
  rank: [first: number, last: number];
  award: Price[];
}

declare module "#content/tab" {
  interface Tables {
    unionPvpRankTotal: Table<UnionPvpRankTotal>;
  }
}

/** Worn by the people of the best guild. */
const TITLE = 190002;
const rows: [last: number, ...award: Price[]][] = [
  [1, [TITLE, 1], [GUILD_COINS, 800], [DIAMONDS, 100], [POLISH, 5]],
  [2, [GUILD_COINS, 600], [DIAMONDS, 80], [POLISH, 4]],
  [3, [GUILD_COINS, 500], [DIAMONDS, 60], [POLISH, 3]],
  [5, [GUILD_COINS, 400], [DIAMONDS, 50]],
  [10, [GUILD_COINS, 300], [DIAMONDS, 40]],
  [20, [GUILD_COINS, 200], [DIAMONDS, 30]],
  [50, [GUILD_COINS, 150], [DIAMONDS, 20]],
  [100, [GUILD_COINS, 100], [DIAMONDS, 10]],
];

export default table<UnionPvpRankTotal>(
  Object.fromEntries(
    rows.map(([last, ...award], i) => [i + 1, { id: i + 1, rank: [(rows[i - 1]?.[0] ?? 0) + 1, last], award }]),
  ),
);
