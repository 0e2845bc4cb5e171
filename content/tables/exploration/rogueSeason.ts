import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A season of the adventure. */
export interface Season {
  /** Its first and its last day; the server opened on day 1. */
  open: number;
  close: number;
  /** Who feels at home in it, rows of rogueAddition. */
  addition: number[];
}

declare module "#content/tab" {
  interface Tables {
    rogueSeason: Table<Season>;
  }
}

export default table<Season>({ 1: { open: 1, close: 3650, addition: [1] } });
