import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The best duelists of the city, at the end of a season. */
    rollArenaKRankReward: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 21];

export default ranges(
  [1, [DIAMONDS, 800], [COINS, 600]],
  [2, [DIAMONDS, 650], [COINS, 500]],
  [3, [DIAMONDS, 500], [COINS, 420]],
  [10, [DIAMONDS, 400], [COINS, 340]],
  [30, [DIAMONDS, 300], [COINS, 260]],
  [100, [DIAMONDS, 200], [COINS, 180]],
  [256, [DIAMONDS, 120], [COINS, 120]],
);
