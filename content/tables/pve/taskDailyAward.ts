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

export default table<TaskChest>(
  withId<TaskChest>({
    1: { ac: 20, aw: [[102005, 1]] },
    2: {
      ac: 40,
      aw: [
        [2, 20],
        [100018, 2],
        [100021, 20],
      ],
    },
    3: {
      ac: 60,
      aw: [
        [100001, 10],
        [100006, 2],
      ],
    },
    4: {
      ac: 80,
      aw: [
        [102003, 1],
        [100013, 2],
        [100015, 1],
      ],
    },
    5: {
      ac: 100,
      aw: [
        [2, 50],
        [100012, 2],
        [100019, 1],
        [100014, 1],
      ],
    },
  }),
);
