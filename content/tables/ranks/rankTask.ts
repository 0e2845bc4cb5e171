import { BEST_RESUMES, DIAMONDS, FAIR_TICKET, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Whoever reaches it first on a leaderboard treats everybody. */
export interface RankGoal {
  id: number;
  /** The board, of rankList. */
  list: number;
  /** The score. */
  need: number;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    rankTask: Table<RankGoal>;
  }
}

/** The next one is always worth a little more. */
const treats: Price[][] = [
  [[DIAMONDS, 50]],
  [
    [DIAMONDS, 80],
    [FAIR_TICKET, 1],
  ],
  [
    [DIAMONDS, 100],
    [TREASURE_TICKET, 1],
  ],
  [
    [DIAMONDS, 200],
    [BEST_RESUMES, 1],
  ],
];
const goals = (list: number, ...needs: number[]): { [id: number]: Omit<RankGoal, "id"> } =>
  Object.fromEntries(needs.map((need, i) => [100 * list + i + 1, { list, need, reward: treats[i]! }]));

export default table<RankGoal>(
  withId<RankGoal>({
    ...goals(1, 70130, 70160, 70200),
    ...goals(3, 100_000, 1_000_000, 2_000_000, 5_000_000),
    ...goals(5, 100, 300, 500),
  }),
);
