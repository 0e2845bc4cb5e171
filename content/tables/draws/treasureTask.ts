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

const [DIAMONDS, TICKET, GALLERY, POLISH] = [2, 100018, 100019, 100021];
const reward = (times: number, ...re: Price[]): Omit<TreasureTask, "id"> => ({ times, re });

/** Rooms of the gallery open at 20, 50, 90 and 150: then there are tickets for them. */
export default table<TreasureTask>(
  withId<TreasureTask>({
    1: reward(5, [DIAMONDS, 50]),
    2: reward(10, [TICKET, 2], [POLISH, 10]),
    3: reward(20, [GALLERY, 10]),
    4: reward(35, [TICKET, 3], [POLISH, 20]),
    5: reward(50, [GALLERY, 10]),
    6: reward(70, [DIAMONDS, 200], [POLISH, 30]),
    7: reward(90, [GALLERY, 10]),
    8: reward(120, [TICKET, 10], [POLISH, 40]),
    9: reward(150, [GALLERY, 10]),
    10: reward(200, [DIAMONDS, 500], [POLISH, 50]),
    11: reward(300, [GALLERY, 20]),
    12: reward(500, [TICKET, 20], [GALLERY, 20]),
  }),
);
