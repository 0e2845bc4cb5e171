import { seasons } from "#content/seasons";
import type { Table, TableData } from "#content/tab";

/** When new tasks of the season pass come, and how many. */
export interface SeasonTaskDate {
  date: string;
  seasonTask: [[kind: 1, count: number]];
  exclusiveTask: [[kind: 2, count: number]];
}

declare module "#content/tab" {
  interface Tables {
    seasonFundDate: Table<SeasonTaskDate>;
  }
}

/** Every Monday, and as many on the season's first day. */
export const NEW_TASKS = { season: 4, exclusive: 2 };

const mondays = seasons<{ date: string }>({ date: "Mon 00:00" });
const table: TableData = {
  ...mondays,
  defaults: { seasonTask: [[1, NEW_TASKS.season]], exclusiveTask: [[2, NEW_TASKS.exclusive]] },
};
export default table;
