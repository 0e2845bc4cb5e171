import { DIAMONDS, DUEL_COINS } from "#content/items";
import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The best duelists of the city, at the end of a season. */
    rollArenaKRankReward: Table<RankReward>;
  }
}

export default ranges(
  [1, [DIAMONDS, 800], [DUEL_COINS, 600]],
  [2, [DIAMONDS, 650], [DUEL_COINS, 500]],
  [3, [DIAMONDS, 500], [DUEL_COINS, 420]],
  [10, [DIAMONDS, 400], [DUEL_COINS, 340]],
  [30, [DIAMONDS, 300], [DUEL_COINS, 260]],
  [100, [DIAMONDS, 200], [DUEL_COINS, 180]],
  [256, [DIAMONDS, 120], [DUEL_COINS, 120]],
);
