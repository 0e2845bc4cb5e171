/*
 * Builds the closing rank rewards of the city's cup, in diamonds and cup coins, from nine rows.
 */
import { CUP_COINS, DIAMONDS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The city's cup, when it is over. */
    arenaNRank: Table<RankReward>;
  }
}

/**
 * Diamonds stay above cup coins down to the last row. From 2 on they are double those of
 * arenaSeasonRank: 1200 against 600.
 */
export default ranges(
  [1, [DIAMONDS, 1500], [CUP_COINS, 1000]],
  [2, [DIAMONDS, 1200], [CUP_COINS, 850]],
  [3, [DIAMONDS, 1000], [CUP_COINS, 750]],
  [10, [DIAMONDS, 800], [CUP_COINS, 600]],
  [20, [DIAMONDS, 600], [CUP_COINS, 500]],
  [50, [DIAMONDS, 500], [CUP_COINS, 400]],
  [100, [DIAMONDS, 400], [CUP_COINS, 320]],
  [200, [DIAMONDS, 300], [CUP_COINS, 240]],
  [1000, [DIAMONDS, 200], [CUP_COINS, 160]],
);
