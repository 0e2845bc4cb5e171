/*
 * Gives ranges nine rows of diamonds and cup coins and exports the result as a table of rank
 * rewards.
 */
import { CUP_COINS, DIAMONDS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The street's cup, every evening. */
    arenaDayRank: Table<RankReward>;
  }
}

/**
 * Leading numbers rise while both amounts fall; from 20 on the two are equal, as in 60 and 60.
 */
export default ranges(
  [1, [DIAMONDS, 150], [CUP_COINS, 120]],
  [2, [DIAMONDS, 120], [CUP_COINS, 100]],
  [3, [DIAMONDS, 100], [CUP_COINS, 90]],
  [10, [DIAMONDS, 80], [CUP_COINS, 75]],
  [20, [DIAMONDS, 60], [CUP_COINS, 60]],
  [50, [DIAMONDS, 50], [CUP_COINS, 50]],
  [100, [DIAMONDS, 40], [CUP_COINS, 40]],
  [200, [DIAMONDS, 30], [CUP_COINS, 30]],
  [1000, [DIAMONDS, 20], [CUP_COINS, 20]],
);
