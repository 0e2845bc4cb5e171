import { type Floor, mainTower } from "#content/floors";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    tower: Table<Floor>;
  }
}

/** The tower for everybody. */
export default table<Floor>(mainTower());
