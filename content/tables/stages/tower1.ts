import { campTower, type Floor } from "#content/floors";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    tower1: Table<Floor>;
  }
}

/** The tower of the Neighbors. */
export default table<Floor>(campTower(1));
