import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A kind of donation: free, for coins, for diamonds. */
export interface UnionDonate {
  /** How often a day. */
  max: number;
  /** What the fund gains. */
  exp: number;
}

declare module "#content/tab" {
  interface Tables {
    unionDonate: Table<UnionDonate>;
  }
}

export default table<UnionDonate>({
  1: { max: 2, exp: 20 },
  2: { max: 3, exp: 20 },
  3: { max: 3, exp: 50 },
});
