import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { FUNDS, ROWS } from "#content/tables/offers/fund";
import { PRODUCT } from "#content/tables/offers/recharge";

/** A fund: the first number among the tasks of its activity. */
export interface FundConfig {
  id: number;
  name: string;
  /** Rows of fund. */
  fund: number[];
  /** A row of recharge. */
  recharge: number;
  /** The run of the gifts that everybody gets when many have bought it. */
  welfare?: number;
}

declare module "#content/tab" {
  interface Tables {
    fundConfig: Table<FundConfig>;
  }
}

const rows = (first: number): number[] => Array.from({ length: ROWS }, (_, i) => first + i);

export default table<FundConfig>(
  withId<FundConfig>({
    1: { name: "西瓜基金", fund: rows(FUNDS.melon), recharge: PRODUCT.funds, welfare: 93 },
    2: { name: "大西瓜基金", fund: rows(FUNDS.large), recharge: PRODUCT.funds + 1 },
  }),
);
