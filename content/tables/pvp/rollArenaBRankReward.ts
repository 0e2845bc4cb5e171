/*
 * Builds the daily rank rewards for duels, in diamonds and duel coins, with 50 as the last leading
 * number.
 */
import { DIAMONDS, DUEL_COINS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The best duelists of the street, every evening. */
    rollArenaBRankReward: Table<RankReward>;
  }
}

/**
 * Diamonds lead for 1 and 2, both are equal for 3 and 10, then duel coins lead.
 */
export default ranges(
  [1, [DIAMONDS, 120], [DUEL_COINS, 100]],
  [2, [DIAMONDS, 100], [DUEL_COINS, 90]],
  [3, [DIAMONDS, 80], [DUEL_COINS, 80]],
  [10, [DIAMONDS, 60], [DUEL_COINS, 60]],
  [20, [DIAMONDS, 40], [DUEL_COINS, 45]],
  [50, [DIAMONDS, 20], [DUEL_COINS, 30]],
);
