import {
  BEST_RESUMES,
  CAMP_TICKET,
  COCOA_BEAN,
  FAIR_TICKET,
  GOLDEN_RIDE_TICKET,
  POLISH,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Something that an activity sells for what is found there. */
export interface ActivityGoods {
  id: number;
  award: [Price];
  /** Without it, it is free. */
  cost?: [Price];
  /** How often at most; 0, any number of times. */
  times?: number;
  /** Its price in tenths of what it usually is; -1 a gift. */
  discount?: number;
}

declare module "#content/tab" {
  interface Tables {
    activityShop: Table<ActivityGoods>;
  }
}

const FREE = -1;
const goods = (beans: number, times: number, ...award: Price): Omit<ActivityGoods, "id"> => ({
  award: [award],
  cost: [[COCOA_BEAN, beans]],
  times,
});

export default table<ActivityGoods>(
  withId<ActivityGoods>({
    1: { award: [[TEA, 1]], times: 1, discount: FREE },
    2: { ...goods(30, 3, FAIR_TICKET, 1), discount: 5 },
    3: goods(60, 10, FAIR_TICKET, 1),
    4: goods(50, 6, RIDE_TICKET, 1),
    5: goods(80, 5, TREASURE_TICKET, 1),
    6: goods(80, 5, CAMP_TICKET, 1),
    7: goods(120, 5, STAR_TICKET, 1),
    8: goods(200, 2, GOLDEN_RIDE_TICKET, 1),
    9: { ...goods(400, 1, BEST_RESUMES, 1), discount: 8 },
    10: goods(20, 0, POLISH, 5),
  }),
);
