import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What shares of the game bring, by how many of a kind there were today; the last entry of a list counts for all further ones. */
export interface ShareConfig {
  /** Seconds that the player must have been away for it. */
  time: readonly number[];
  /** From the one to the other share, in percent. */
  probability: readonly (readonly [from: number, to: number, percent: number])[];
  rewardNum: readonly number[];
  /** All kinds together, a day. */
  rewardLimit: number;
}

declare module "#content/tab" {
  interface Tables {
    shareConfig: Table<ShareConfig>;
  }
}

export default table<ShareConfig>({
  1: { time: [3, 5], probability: [[1, 999, 100]], rewardNum: [1], rewardLimit: 3 },
});
