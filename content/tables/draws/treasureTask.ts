import { DIAMONDS, GALLERY_TICKET, POLISH, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Rewards for whoever comes to the appraisals often. */
export interface TreasureTask {
  id: number;
  /** Tries at the appraisals. */
  times: number;
  re: Price[];
}

declare module "#content/tab" {
  interface Tables {
    treasureTask: Table<TreasureTask>;
  }
}

const reward = (times: number, ...re: Price[]): Omit<TreasureTask, "id"> => ({ times, re });

/** Rooms of the gallery open at 20, 50, 90 and 150: then there are tickets for them. */
export default table<TreasureTask>(
  withId<TreasureTask>({
    1: reward(5, [DIAMONDS, 50]),
    2: reward(10, [TREASURE_TICKET, 2], [POLISH, 10]),
    3: reward(20, [GALLERY_TICKET, 10]),
    4: reward(35, [TREASURE_TICKET, 3], [POLISH, 20]),
    5: reward(50, [GALLERY_TICKET, 10]),
    6: reward(70, [DIAMONDS, 200], [POLISH, 30]),
    7: reward(90, [GALLERY_TICKET, 10]),
    8: reward(120, [TREASURE_TICKET, 10], [POLISH, 40]),
    9: reward(150, [GALLERY_TICKET, 10]),
    10: reward(200, [DIAMONDS, 500], [POLISH, 50]),
    11: reward(300, [GALLERY_TICKET, 20]),
    12: reward(500, [TREASURE_TICKET, 20], [GALLERY_TICKET, 20]),
  }),
);
