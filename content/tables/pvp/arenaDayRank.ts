import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The street's cup, every evening. */
    arenaDayRank: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 4];

export default ranges(
  [1, [DIAMONDS, 150], [COINS, 120]],
  [2, [DIAMONDS, 120], [COINS, 100]],
  [3, [DIAMONDS, 100], [COINS, 90]],
  [10, [DIAMONDS, 80], [COINS, 75]],
  [20, [DIAMONDS, 60], [COINS, 60]],
  [50, [DIAMONDS, 50], [COINS, 50]],
  [100, [DIAMONDS, 40], [COINS, 40]],
  [200, [DIAMONDS, 30], [COINS, 30]],
  [1000, [DIAMONDS, 20], [COINS, 20]],
);
