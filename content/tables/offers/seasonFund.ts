import { LUNCH } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { PRODUCT } from "#content/tables/offers/recharge";

/** A season and its pass: the first number among the tasks of its activity. */
export interface SeasonFund {
  id: number;
  /** The number of the first one: each further one has the next. */
  season: number;
  rechargeId: number;
  /** Diamonds for a point, where levels are bought. */
  scorePrice: number;
  /** After the last level so many points fill one more lunch box. */
  needScore: number;
  closeReward: Price;
  /** What a task scores: today's, one of the season, one for whoever has the pass. */
  dailyTaskScore: number;
  seasonTaskScore: number;
  exclusiveTaskScore: number;
}

declare module "#content/tab" {
  interface Tables {
    seasonFund: Table<SeasonFund>;
  }
}

export default table<SeasonFund>(
  withId<SeasonFund>({
    1: {
      season: 1,
      rechargeId: PRODUCT.seasonPass,
      scorePrice: 1,
      needScore: 500,
      closeReward: [LUNCH, 3],
      dailyTaskScore: 150,
      seasonTaskScore: 250,
      exclusiveTaskScore: 300,
    },
  }),
);
