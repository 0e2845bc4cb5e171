import { seasons } from "#content/seasons";
import type { Table } from "#content/tab";

/** When the race and the knock-out of a championship are announced, and when they start. */
export interface ChampionshipTime {
  spt: string;
  sot: string;
  kpt: string;
  kot: string;
  /** Servers that open later take no part. */
  ot: string;
}

declare module "#content/tab" {
  interface Tables {
    rollWarTime: Table<ChampionshipTime>;
  }
}

export default seasons<ChampionshipTime>({
  spt: "Sat 12:00",
  sot: "Sat 20:00",
  kpt: "Sun 12:00",
  kot: "Sun 20:00",
  ot: "Sat 20:00",
});
