import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What players have from the beginning. */
export interface Initial {
  /** Rows of treasureSkill, one with each slot. */
  treasureSkill: number[];
}

declare module "#content/tab" {
  interface Tables {
    initial: Table<Initial>;
  }
}

export default table<Initial>({ 1: { treasureSkill: [1, 2, 3, 4] } });
