/*
 * Sets out five chests for activity points, keyed 1 to 5 and dearer by 20 points each. The row
 * type is shared with the weekly chests, so a change to it touches both tables.
 */
import {
  CAMP_TICKET,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  GALLERY_TICKET,
  GOLDEN_RIDE_TICKET,
  LUNCH,
  MEDALS,
  POLISH,
  RIDE_TICKET,
  STAR_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A chest for activity points. */
export interface TaskChest {
  id: number;
  /** Points it needs. */
  ac: number;
  aw: Price[];
}

declare module "#content/tab" {
  interface Tables {
    taskDailyAward: Table<TaskChest>;
  }
}

/**
 * The rows carry no id of their own and go through withId under their keys. The five daily tasks
 * worth 20 points each reach the last chest, 5 * 20 = 100, without those bound to a feature.
 */
export default table<TaskChest>(
  withId<TaskChest>({
    1: { ac: 20, aw: [[LUNCH, 1]] },
    2: {
      ac: 40,
      aw: [
        [DIAMONDS, 5],
        [TREASURE_TICKET, 2],
        [POLISH, 20],
      ],
    },
    3: {
      ac: 60,
      aw: [
        [MEDALS, 10],
        [FAIR_TICKET, 2],
      ],
    },
    4: {
      ac: 80,
      aw: [
        [FEAST, 1],
        [RIDE_TICKET, 2],
        [STAR_TICKET, 1],
      ],
    },
    5: {
      ac: 100,
      aw: [
        [DIAMONDS, 15],
        [CAMP_TICKET, 2],
        [GALLERY_TICKET, 1],
        [GOLDEN_RIDE_TICKET, 1],
      ],
    },
  }),
);
