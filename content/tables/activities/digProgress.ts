/*
 * Rewards the total of squares over all bars, not the progress within one.
 */
import {
  BEST_RESUMES,
  CAMP_TICKET,
  DIAMONDS,
  FAIR_TICKET,
  GOLDEN_RIDE_TICKET,
  RIDE_TICKET,
  STAR_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What all squares together bring. */
export interface DigStep {
  id: number;
  /** So many squares. */
  times: number;
  award: Price;
}

declare module "#content/tab" {
  interface Tables {
    digProgress: Table<DigStep>;
  }
}

/**
 * Thresholds rise with the key. At one drill a square, the 120 drills from the factory's own tasks
 * reach step 5 at 100, but not step 6 at 130.
 */
export default table<DigStep>(
  withId<DigStep>({
    1: { times: 10, award: [RIDE_TICKET, 1] },
    2: { times: 20, award: [FAIR_TICKET, 2] },
    3: { times: 40, award: [TREASURE_TICKET, 2] },
    4: { times: 70, award: [CAMP_TICKET, 3] },
    5: { times: 100, award: [STAR_TICKET, 5] },
    6: { times: 130, award: [DIAMONDS, 100] },
    7: { times: 160, award: [GOLDEN_RIDE_TICKET, 2] },
    8: { times: 200, award: [BEST_RESUMES, 2] },
  }),
);
