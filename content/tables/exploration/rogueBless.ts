/*
 * Hands the shared blessings to table just as they are, as rogueBless.
 */
import { type Blessing, blessings } from "#content/blessings";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    rogueBless: Table<Blessing>;
  }
}

export default table<Blessing>(blessings);
