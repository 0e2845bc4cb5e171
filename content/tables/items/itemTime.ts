import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Tickets that come back with time. */
export interface ItemTime {
  /** As many as come back by themselves. */
  cc: number;
  /** Minutes for one. */
  tm: number;
}

declare module "#content/tab" {
  interface Tables {
    itemTime: Table<ItemTime>;
  }
}

/** Tower, gold dungeon, performance dungeon, drill of the mine, live show. */
export default table<ItemTime>({
  140001: { cc: 5, tm: 120 },
  140002: { cc: 2, tm: 720 },
  140003: { cc: 2, tm: 720 },
  140004: { cc: 20, tm: 10 },
  140005: { cc: 20, tm: 60 },
});
