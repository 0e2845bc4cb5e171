import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Seats of the camps, in ten-thousandths. */
export interface CampSeat {
  camp: number;
  /** For every hero, and for the camp's own. */
  up: number;
  upEx: number;
}

declare module "#content/tab" {
  interface Tables {
    campInfo: Table<CampSeat>;
  }
}

/** Six seats in each camp. */
export default table<CampSeat>(each(1, 18, (seat) => ({ camp: Math.ceil(seat / 6), up: 50, upEx: 100 })));
