import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** When activities run, by the days of the server. */
export interface ActivityOpen {
  id: number;
  /** A row of activity, and its type. */
  actId: number;
  acType: number;
  /** Where it is listed: 2 with the activities, 3 with the welfare, 4 behind a fund, 5 in the shop; else it has an entry of its own. */
  area: number;
  /** Its first day, counted from 1, how many days it lasts, and after how many it begins anew. */
  day: number;
  lasts: number;
  every?: number;
  /** The stage of the main line that it waits for. */
  stageLimit?: number;
}

declare module "#content/tab" {
  interface Tables {
    activityOpen: Table<ActivityOpen>;
  }
}

const GUEST_FROM = 70110;

export default table<ActivityOpen>(
  withId<ActivityOpen>({
    1: { actId: 6001, acType: 14, area: 1, day: 2, lasts: 7, every: 14, stageLimit: GUEST_FROM },
  }),
);
