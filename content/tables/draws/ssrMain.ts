import { STAR_TICKET } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A star comes for a few days, by the number of the activity. */
export interface StarEvent {
  /** Rows of ssrTheme; screens show the first. */
  themeId: number[];
  /** The ticket. */
  cost: number;
  /** The activity whose tasks belong to it. */
  taskId: number;
  /** Where offers for it are: entries of mainIcon. */
  saleId?: [mainIcon: number, activity?: number][];
}

declare module "#content/tab" {
  interface Tables {
    ssrMain: Table<StarEvent>;
  }
}

export default table<StarEvent>({ 6001: { themeId: [1], cost: STAR_TICKET, taskId: 6001, saleId: [[8, 262]] } });
