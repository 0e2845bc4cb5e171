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
  /** Only for whoever plays there. */
  platform?: "wechat";
}

declare module "#content/tab" {
  interface Tables {
    activityOpen: Table<ActivityOpen>;
  }
}

/** Half an hour of play: nobody's first hours drown in events. */
const [WEEK_FROM, MONTH_FROM] = [firstStage + 7, firstStage + 13];
const EVENTS_FROM = firstStage + 27;
const monthly = (day: number, lasts: number) => ({ day, lasts, every: 28, stageLimit: EVENTS_FROM });

export default table<ActivityOpen>(
  withId<ActivityOpen>({
    1: { actId: 6001, acType: 14, area: 1, day: 2, lasts: 7, every: 14, stageLimit: EVENTS_FROM },
    // Everybody's first week: until all of it is eaten.
    2: { actId: 5000, acType: 3, area: 1, of: "account", day: 1, stageLimit: WEEK_FROM },
    // Everybody's third day begins a party.
    4: { actId: 300, acType: 12, area: 2, of: "account", day: 3, lasts: 7, stageLimit: MONTH_FROM },
    // A cookie a day: it begins anew with each month.
    3: { actId: 5001, acType: 9, area: 3, day: 1, stageLimit: MONTH_FROM },
    // For a player's first purchase.
    51: { actId: 6, acType: 2, area: 1, day: 1, stageLimit: firstStage + 5 },
    // The cards that bring something every day.
    50: { actId: 1, acType: 4, area: 3, day: 1, stageLimit: firstStage + 15 },
    // A season and its pass: four weeks, and the next one.
    90: { actId: 290, acType: 10, area: 3, day: 1, lasts: 28, every: 28, stageLimit: firstStage + 22 },
    // Lunch packs: in the shop, beside the chocolate, and every day.
    17: { actId: 260, acType: 6, area: 5, day: 1, stageLimit: firstStage + 15 },
    60: { actId: 252, acType: 6, area: 2, ...monthly(9, 7) },
    61: { actId: 261, acType: 22, area: 3, day: 1, stageLimit: firstStage + 20 },
    // Bargains while the server is new; later a tin for every day with a purchase.
    62: { actId: 262, acType: 8, area: 2, day: 1, lasts: 14, stageLimit: firstStage + 20 },
    63: { actId: 263, acType: 7, area: 3, ...monthly(16, 7) },
    // Funds, until all of them is taken, and what they bring everybody.
    91: { actId: 291, acType: 5, area: 3, day: 1, stageLimit: firstStage + 37 },
    92: { actId: 292, acType: 5, area: 3, day: 1, stageLimit: firstStage + 59 },
    93: { actId: 293, acType: 1, area: 4, day: 1, stageLimit: firstStage + 37 },
    // Four weeks, again and again: chocolate with tasks for drills, then tips with swaps.
    6: { actId: 250, acType: 1, area: 2, ...monthly(9, 7) },
    7: { actId: 251, acType: 19, area: 2, ...monthly(9, 7) },
    12: { actId: 301, acType: 21, area: 2, ...monthly(23, 7) },
    13: { actId: 302, acType: 17, area: 2, ...monthly(23, 7) },
    // Between them each group has its week.
    8: { actId: 311, acType: 18, area: 2, ...monthly(16, 7), every: 56 },
    9: { actId: 312, acType: 18, area: 2, ...monthly(30, 7), every: 56 },
    10: { actId: 313, acType: 18, area: 2, ...monthly(44, 7), every: 56 },
    11: { actId: 314, acType: 18, area: 2, ...monthly(58, 7), every: 56 },
    // More is paid, and more drops.
    14: { actId: 320, acType: 15, area: 2, ...monthly(10, 2) },
    15: { actId: 321, acType: 15, area: 2, ...monthly(17, 2) },
    16: { actId: 322, acType: 15, area: 2, ...monthly(24, 2) },
    18: { actId: 323, acType: 15, area: 2, ...monthly(31, 2) },
    19: { actId: 3002, acType: 13, area: 2, ...monthly(12, 2) },
    20: { actId: 3003, acType: 13, area: 2, ...monthly(26, 2) },
    // What begins tomorrow.
    21: { actId: 330, acType: 16, area: 2, ...monthly(8, 1) },
    22: { actId: 331, acType: 16, area: 2, ...monthly(22, 1) },
    23: { actId: 340, acType: 23, area: 2, ...monthly(36, 1) },
    49: { actId: 349, acType: 20, area: 2, day: 1, stageLimit: EVENTS_FROM, platform: "wechat" },
  }),
);
