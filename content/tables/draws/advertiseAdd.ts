import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Videos that pay with a draw. */
export interface AdvertiseAdd {
  /** So many a day. */
  time: number;
  /** The server's switch for it; -1: never. */
  systemSwitch: number;
}

declare module "#content/tab" {
  interface Tables {
    advertiseAdd: Table<AdvertiseAdd>;
  }
}

/** For a vehicle, a hero of the open fair, one of today's camp, and a treasure. */
export default table<AdvertiseAdd>({
  1: { time: 3, systemSwitch: 7 },
  2: { time: 3, systemSwitch: 9 },
  3: { time: 3, systemSwitch: 10 },
  4: { time: 3, systemSwitch: 11 },
});
