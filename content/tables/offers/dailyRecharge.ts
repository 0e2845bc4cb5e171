import {
  BEST_RESUMES,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  MEDALS,
  PURSE,
  RAINBOW_KEY,
  STAR_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a day with a purchase brings: the first, the second … The first of its things is shown from afar. */
export interface PaidDay {
  id: number;
  rewards: Price[];
}

declare module "#content/tab" {
  interface Tables {
    dailyRecharge: Table<PaidDay>;
  }
}

const day = (...rewards: Price[]): Omit<PaidDay, "id"> => ({ rewards });

export default table<PaidDay>(
  withId<PaidDay>({
    1: day([PURSE, 10], [DIAMONDS, 60], [FEAST, 1]),
    2: day([TREASURE_TICKET, 4], [DIAMONDS, 80], [MEDALS, 30]),
    3: day([FAIR_TICKET, 5], [DIAMONDS, 100], [MEDALS, 40]),
    4: day([MEDALS, 100], [DIAMONDS, 120], [STAR_TICKET, 2]),
    5: day([BEST_RESUMES, 1], [DIAMONDS, 200], [RAINBOW_KEY, 1], [FAIR_TICKET, 5]),
  }),
);
