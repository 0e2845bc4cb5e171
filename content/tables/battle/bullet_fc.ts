import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    /** Pictures of each bullet. The content build counts them. */
    bullet_fc: Table<number>;
  }
}

export default table<never>({});
