import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";

/** When activities run. */
export interface ActivityOpen {
  id: number;
  /** A row of activity, and its type. */
  actId: number;
  acType: number;
  /** Where it is listed: 2 with the activities, 3 with the welfare, 4 behind a fund, 5 in the shop; else it has an entry of its own. */
  area: number;
  /** Whose days count: the server's, or those of each account. */
  of?: "account";
  /** Its first day, counted from 1, how many days it lasts (without it, for ever), and after how many it begins anew. */
  day: number;
  lasts?: number;
  every?: number;
  /** The stage of the main line that it waits for. */
  stageLimit?: number;
}

declare module "#content/tab" {
  interface Tables {
    activityOpen: Table<ActivityOpen>;
  }
}

/** Half an hour of play: nobody's first hours drown in events. */
const [WEEK_FROM, GUEST_FROM, MONTH_FROM] = [firstStage + 7, firstStage + 9, firstStage + 13];
const EVENTS_FROM = firstStage + 27;

export default table<ActivityOpen>(
  withId<ActivityOpen>({
    1: { actId: 6001, acType: 14, area: 1, day: 2, lasts: 7, every: 14, stageLimit: GUEST_FROM },
    // Everybody's first week: until all of it is eaten.
    2: { actId: 5000, acType: 3, area: 1, of: "account", day: 1, stageLimit: WEEK_FROM },
    // A cookie a day: it begins anew with each month.
    3: { actId: 5001, acType: 9, area: 3, day: 1, stageLimit: MONTH_FROM },
    // The cards that bring something every day.
    50: { actId: 1, acType: 4, area: 3, day: 1, stageLimit: firstStage + 15 },
    6: { actId: 250, acType: 1, area: 2, day: 9, lasts: 7, every: 28, stageLimit: EVENTS_FROM },
  }),
);
