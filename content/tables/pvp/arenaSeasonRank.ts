/*
 * Builds the rank rewards that close a season of the street's arena, paid in diamonds and cup
 * coins.
 */
import { CUP_COINS, DIAMONDS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The street's cup, at the end of a season. */
    arenaSeasonRank: Table<RankReward>;
  }
}

/**
 * Shares its leading numbers with arenaDayRank but pays more in each row; from 20 on both amounts
 * are equal, as in 300 and 300.
 */
export default ranges(
  [1, [DIAMONDS, 800], [CUP_COINS, 600]],
  [2, [DIAMONDS, 600], [CUP_COINS, 500]],
  [3, [DIAMONDS, 500], [CUP_COINS, 450]],
  [10, [DIAMONDS, 400], [CUP_COINS, 380]],
  [20, [DIAMONDS, 300], [CUP_COINS, 300]],
  [50, [DIAMONDS, 250], [CUP_COINS, 250]],
  [100, [DIAMONDS, 200], [CUP_COINS, 200]],
  [200, [DIAMONDS, 150], [CUP_COINS, 150]],
  [1000, [DIAMONDS, 100], [CUP_COINS, 100]],
);
