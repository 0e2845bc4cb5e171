import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What runs for a while. */
export interface Activity {
  title: string;
  /** Its tasks, rows of actTask. */
  task?: number[];
  /** Purchases that it is only for: which, and how often. */
  rechargeVis?: [purchase: number, times: number][];
}

declare module "#content/tab" {
  interface Tables {
    activity: Table<Activity>;
  }
}

export default table<Activity>({
  6001: { title: "星光嘉宾", task: [60011, 60012, 60013, 60014, 60015, 60016, 60017, 60018] },
});
