import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A day's task for whoever helps others in the union. */
export interface UnionHT {
  /** Helps that it takes. */
  progressM: number;
}

declare module "#content/tab" {
  interface Tables {
    unionHT: Table<UnionHT>;
  }
}

export default table<UnionHT>({
  1: { progressM: 1 },
  2: { progressM: 2 },
  3: { progressM: 4 },
  4: { progressM: 6 },
  5: { progressM: 8 },
  6: { progressM: 10 },
});
