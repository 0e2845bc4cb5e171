import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What stands at the edges of the main screen for features and activities. */
export interface MainIcon {
  name: string;
  /** 1: leads to a feature, a row of systemOpen. */
  belong?: 1;
  systemId?: number;
}

declare module "#content/tab" {
  interface Tables {
    mainIcon: Table<MainIcon>;
  }
}

export default table<MainIcon>({
  1: { name: "打工收入", belong: 1, systemId: 105 },
  2: { name: "加速", belong: 1, systemId: 107 },
});
