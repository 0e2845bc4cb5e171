import { seasons } from "#content/seasons";
import type { Table } from "#content/tab";

/** When a season of the duels begins and ends. */
export interface DuelTime {
  ot: string;
  ft: string;
}

declare module "#content/tab" {
  interface Tables {
    rollArenaTime: Table<DuelTime>;
  }
}

export default seasons<DuelTime>({ ot: "Mon 06:00", ft: "Fri 22:00" });
