/*
 * Lists the weekly chests in the row shape of the daily ones, with higher thresholds and uneven
 * steps between them.
 */
import { CAMP_TICKET, DIAMONDS, FEAST, MEDALS, RESUMES, RIDE_TICKET, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { TaskChest } from "#content/tables/pve/taskDailyAward";

declare module "#content/tab" {
  interface Tables {
    taskWeeklyAward: Table<TaskChest>;
  }
}

/**
 * The last threshold is seven times that of the last daily chest: 7 * 100 = 700.
 */
export default table<TaskChest>(
  withId<TaskChest>({
    1: { ac: 100, aw: [[FEAST, 2]] },
    2: {
      ac: 200,
      aw: [
        [DIAMONDS, 15],
        [TREASURE_TICKET, 5],
      ],
    },
    3: {
      ac: 350,
      aw: [
        [MEDALS, 50],
        [CAMP_TICKET, 5],
      ],
    },
    4: {
      ac: 500,
      aw: [
        [RESUMES, 1],
        [RIDE_TICKET, 5],
      ],
    },
    5: { ac: 700, aw: [[DIAMONDS, 60]] },
  }),
);
