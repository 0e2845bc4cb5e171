import { type RankReward, ranges } from "#content/ranges";
import type { Table } from "#content/tab";

declare module "#content/tab" {
  interface Tables {
    /** Places in the championship, at its end. */
    rollWarRankReward: Table<RankReward>;
  }
}

const [DIAMONDS, COINS, TOKENS] = [2, 21, 23];

export default ranges(
  [1, [DIAMONDS, 1500], [COINS, 1000], [TOKENS, 500]],
  [2, [DIAMONDS, 1200], [COINS, 850], [TOKENS, 400]],
  [3, [DIAMONDS, 1000], [COINS, 750], [TOKENS, 300]],
  [4, [DIAMONDS, 800], [COINS, 650], [TOKENS, 250]],
  [8, [DIAMONDS, 650], [COINS, 550], [TOKENS, 200]],
  [16, [DIAMONDS, 500], [COINS, 450], [TOKENS, 150]],
  [32, [DIAMONDS, 400], [COINS, 360], [TOKENS, 120]],
  [64, [DIAMONDS, 300], [COINS, 280], [TOKENS, 100]],
  [256, [DIAMONDS, 150], [COINS, 150], [TOKENS, 50]],
);
