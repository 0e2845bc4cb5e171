import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The city's cup, every evening while it lasts. */
    arenaNDayRank: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 4];

export default ranges(
  [1, [DIAMONDS, 200], [COINS, 160]],
  [2, [DIAMONDS, 160], [COINS, 140]],
  [3, [DIAMONDS, 140], [COINS, 120]],
  [10, [DIAMONDS, 110], [COINS, 100]],
  [20, [DIAMONDS, 90], [COINS, 80]],
  [50, [DIAMONDS, 75], [COINS, 70]],
  [100, [DIAMONDS, 60], [COINS, 60]],
  [200, [DIAMONDS, 50], [COINS, 50]],
  [1000, [DIAMONDS, 40], [COINS, 40]],
);
