import type { Table } from "#content/tab";
import { table } from "#content/table";

/** When a part of a feature is open: on these weekdays (1 is Monday) from a time of the server's clock on. */
export interface SubBase {
  week: number[];
  openTime: string;
}

declare module "#content/tab" {
  interface Tables {
    subBase: Table<SubBase>;
  }
}

export default table<SubBase>({
  // The unions' war: on Mondays its season is paid first.
  1: { week: [1], openTime: "05:00:00" },
});
