/*
 * Builds the table of tower 3 from what campTower returns for that number.
 */
import { campTower, type Floor } from "#content/floors";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    tower3: Table<Floor>;
  }
}

/** The tower of the Trendsetters. */
export default table<Floor>(campTower(3));
