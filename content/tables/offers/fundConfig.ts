import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A fund: the first number among the tasks of its activity. */
export interface FundConfig {
  /** The run of the gifts that everybody gets when many have bought it. */
  welfare?: number;
}

declare module "#content/tab" {
  interface Tables {
    fundConfig: Table<FundConfig>;
  }
}

export default table<FundConfig>({});
