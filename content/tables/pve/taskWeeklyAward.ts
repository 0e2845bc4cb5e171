import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";

declare module "#content/tab" {
  interface Tables {
    taskWeeklyAward: Table<TaskChest>;
  }
}

export default table<TaskChest>(
  withId<TaskChest>({
    1: { ac: 100, aw: [[102003, 2]] },
    2: {
      ac: 200,
      aw: [
        [2, 50],
        [100018, 5],
      ],
    },
    3: {
      ac: 350,
      aw: [
        [100001, 50],
        [100012, 5],
      ],
    },
    4: {
      ac: 500,
      aw: [
        [102004, 1],
        [100013, 5],
      ],
    },
    5: { ac: 700, aw: [[2, 200]] },
  }),
);
