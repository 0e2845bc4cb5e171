import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Items that grant a title (below 195001) or a frame. */
export interface ShowItem {
  /** The row of "show" that it grants. */
  titleID: number;
  icon: string;
  /** 2: it never ends; else it does after so many days. */
  timetype?: 2;
  time?: number;
}

declare module "#content/tab" {
  interface Tables {
    showitem: Table<ShowItem>;
  }
}

export default table<ShowItem>({
  190001: { titleID: 1, icon: "title1", timetype: 2 },
  190002: { titleID: 2, icon: "title2", timetype: 2 },
  195001: { titleID: 1001, icon: "frame1", timetype: 2 },
  195002: { titleID: 1002, icon: "frame2", timetype: 2 },
});
