import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Blessings that are worth more together. */
export interface BlessingSuit {
  id: number;
  name: string;
  /** Its members, 3 or 4 rows of rogueBless. */
  condition: number[];
}

declare module "#content/tab" {
  interface Tables {
    rogueBlessSuit: Table<BlessingSuit>;
  }
}

export default table<BlessingSuit>(withId<BlessingSuit>({ 1: { name: "早点套餐", condition: [1, 2, 3] } }));
