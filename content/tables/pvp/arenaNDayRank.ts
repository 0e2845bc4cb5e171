/*
 * Builds the rank rewards of diamonds and cup coins that are paid on each evening of the city's
 * cup.
 */
import { CUP_COINS, DIAMONDS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The city's cup, every evening while it lasts. */
    arenaNDayRank: Table<RankReward>;
  }
}

/**
 * Same leading numbers as arenaDayRank, with both amounts higher in each row: 200 and 160 for 1,
 * against 150 and 120 there.
 */
export default ranges(
  [1, [DIAMONDS, 200], [CUP_COINS, 160]],
  [2, [DIAMONDS, 160], [CUP_COINS, 140]],
  [3, [DIAMONDS, 140], [CUP_COINS, 120]],
  [10, [DIAMONDS, 110], [CUP_COINS, 100]],
  [20, [DIAMONDS, 90], [CUP_COINS, 80]],
  [50, [DIAMONDS, 75], [CUP_COINS, 70]],
  [100, [DIAMONDS, 60], [CUP_COINS, 60]],
  [200, [DIAMONDS, 50], [CUP_COINS, 50]],
  [1000, [DIAMONDS, 40], [CUP_COINS, 40]],
);
