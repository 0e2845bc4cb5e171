import { seasons } from "#content/seasons";
import type { Table } from "#content/tab";

/** When a season of the arena begins and ends, and when the city's cup opens in it. */
export interface ArenaTime {
  ot: string;
  ft: string;
  ot1: string;
}

declare module "#content/tab" {
  interface Tables {
    arenaTime: Table<ArenaTime>;
  }
}

export default seasons<ArenaTime>({ ot: "Mon 06:00", ot1: "Thu 06:00", ft: "Sun 22:00" });
