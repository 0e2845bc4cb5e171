/*
 * Builds the final rank rewards of the championship, each row paying diamonds, duel coins and bun
 * chips.
 */
import { BUN_CHIPS, DIAMONDS, DUEL_COINS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** Places in the championship, at its end. */
    rollWarRankReward: Table<RankReward>;
  }
}

/**
 * Leading numbers double from 4 to 64 and then jump to 256. All three amounts fall with each row,
 * down to 150, 150 and 50.
 */
export default ranges(
  [1, [DIAMONDS, 1500], [DUEL_COINS, 1000], [BUN_CHIPS, 500]],
  [2, [DIAMONDS, 1200], [DUEL_COINS, 850], [BUN_CHIPS, 400]],
  [3, [DIAMONDS, 1000], [DUEL_COINS, 750], [BUN_CHIPS, 300]],
  [4, [DIAMONDS, 800], [DUEL_COINS, 650], [BUN_CHIPS, 250]],
  [8, [DIAMONDS, 650], [DUEL_COINS, 550], [BUN_CHIPS, 200]],
  [16, [DIAMONDS, 500], [DUEL_COINS, 450], [BUN_CHIPS, 150]],
  [32, [DIAMONDS, 400], [DUEL_COINS, 360], [BUN_CHIPS, 120]],
  [64, [DIAMONDS, 300], [DUEL_COINS, 280], [BUN_CHIPS, 100]],
  [256, [DIAMONDS, 150], [DUEL_COINS, 150], [BUN_CHIPS, 50]],
);
