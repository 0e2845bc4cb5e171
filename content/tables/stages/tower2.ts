import { campTower, type Floor } from "#content/floors";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    tower2: Table<Floor>;
  }
}

/** The tower of the Old Hands. */
export default table<Floor>(campTower(2));
