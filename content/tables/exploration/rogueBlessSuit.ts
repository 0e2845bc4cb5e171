/*
 * Makes the table rogueBlessSuit out of the shared blessing suits, which pass through withId
 * before table gets them.
 */
import { type BlessingSuit, blessingSuits } from "#content/blessings";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    rogueBlessSuit: Table<BlessingSuit>;
  }
}

export default table<BlessingSuit>(withId<BlessingSuit>(blessingSuits));
