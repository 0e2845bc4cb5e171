import { DIAMONDS, FAIR_TICKET, GOLDEN_RIDE_TICKET, RIDE_TICKET, STAR_TICKET, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A gift for days of a month; the fifth is a box. */
export interface MonthGift {
  id: number;
  /** Year and month, as 202705; without one it serves every month. */
  month?: number;
  count: number;
  reward: Price[];
  /** 1: all of it; else one of these, as the player likes. */
  rewardType: 1 | 2;
}

declare module "#content/tab" {
  interface Tables {
    signCount: Table<MonthGift>;
  }
}

const all = (count: number, ...reward: Price[]): Omit<MonthGift, "id"> => ({ count, reward, rewardType: 1 });

export default table<MonthGift>(
  withId<MonthGift>({
    1: all(3, [FAIR_TICKET, 2]),
    2: all(7, [RIDE_TICKET, 3]),
    3: all(14, [DIAMONDS, 100]),
    4: all(21, [STAR_TICKET, 3]),
    5: all(28, [GOLDEN_RIDE_TICKET, 1], [STAR_TICKET, 5], [TREASURE_TICKET, 3]),
  }),
);
