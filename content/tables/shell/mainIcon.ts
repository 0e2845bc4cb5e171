import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What stands at the edges of the main screen for features and activities. */
export interface MainIcon {
  name: string;
  /** 1: leads to a feature, a row of systemOpen. */
  belong?: 1;
  /** 2, 3: leads to an activity, a row of that table. */
  system?: 2 | 3;
  systemId?: number;
  /** The key of an activity's door. */
  btnName?: string;
}

declare module "#content/tab" {
  interface Tables {
    mainIcon: Table<MainIcon>;
  }
}

export default table<MainIcon>({
  1: { name: "打工收入", belong: 1, systemId: 105 },
  2: { name: "加速", belong: 1, systemId: 107 },
  13: { name: "星光嘉宾", system: 3, systemId: 6001, btnName: "recruit" },
});
