import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The best duelists of the street, every evening. */
    rollArenaBRankReward: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 21];

export default ranges(
  [1, [DIAMONDS, 120], [COINS, 100]],
  [2, [DIAMONDS, 100], [COINS, 90]],
  [3, [DIAMONDS, 80], [COINS, 80]],
  [10, [DIAMONDS, 60], [COINS, 60]],
  [20, [DIAMONDS, 40], [COINS, 45]],
  [50, [DIAMONDS, 20], [COINS, 30]],
);
