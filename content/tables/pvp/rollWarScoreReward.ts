import { DIAMONDS, DUEL_COINS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What the points of the race are worth. */
export interface RaceReward {
  /** From so many on; the highest comes first, and everybody in the race gets the last. */
  score: number;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    rollWarScoreReward: Table<RaceReward>;
  }
}

export default table<RaceReward>({
  1: {
    score: 1100,
    reward: [
      [DIAMONDS, 500],
      [DUEL_COINS, 300],
    ],
  },
  2: {
    score: 1060,
    reward: [
      [DIAMONDS, 400],
      [DUEL_COINS, 250],
    ],
  },
  3: {
    score: 1020,
    reward: [
      [DIAMONDS, 300],
      [DUEL_COINS, 200],
    ],
  },
  4: {
    score: 980,
    reward: [
      [DIAMONDS, 200],
      [DUEL_COINS, 160],
    ],
  },
  5: {
    score: 0,
    reward: [
      [DIAMONDS, 100],
      [DUEL_COINS, 120],
    ],
  },
});
