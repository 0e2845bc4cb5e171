import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Weeks in which a card lasts twice as long. */
export interface DoublePeriod {
  startT: string;
  endT: string;
  /** So often for each player, and for which cards. */
  limit: number;
  monthCard: number[];
}

declare module "#content/tab" {
  interface Tables {
    mcDouble: Table<DoublePeriod>;
  }
}

/** By year: the first week of June. */
export default table<DoublePeriod>(
  each(2026, 2037, (year) => ({
    startT: `${year}-06-01 00:00:00`,
    endT: `${year}-06-08 00:00:00`,
    limit: 1,
    monthCard: [2],
  })),
);
