import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** The street's cup, at the end of a season. */
    arenaSeasonRank: Table<RankReward>;
  }
}

const [DIAMONDS, COINS] = [2, 4];

export default ranges(
  [1, [DIAMONDS, 800], [COINS, 600]],
  [2, [DIAMONDS, 600], [COINS, 500]],
  [3, [DIAMONDS, 500], [COINS, 450]],
  [10, [DIAMONDS, 400], [COINS, 380]],
  [20, [DIAMONDS, 300], [COINS, 300]],
  [50, [DIAMONDS, 250], [COINS, 250]],
  [100, [DIAMONDS, 200], [COINS, 200]],
  [200, [DIAMONDS, 150], [COINS, 150]],
  [1000, [DIAMONDS, 100], [COINS, 100]],
);
