import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The city's cup, when it is over. */
    arenaNRank: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 4];

export default ranges(
  [1, [DIAMONDS, 1500], [COINS, 1000]],
  [2, [DIAMONDS, 1200], [COINS, 850]],
  [3, [DIAMONDS, 1000], [COINS, 750]],
  [10, [DIAMONDS, 800], [COINS, 600]],
  [20, [DIAMONDS, 600], [COINS, 500]],
  [50, [DIAMONDS, 500], [COINS, 400]],
  [100, [DIAMONDS, 400], [COINS, 320]],
  [200, [DIAMONDS, 300], [COINS, 240]],
  [1000, [DIAMONDS, 200], [COINS, 160]],
);
