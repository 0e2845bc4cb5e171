import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the game itself says in the world's chat. */
export interface ChatSystem {
  /** The purchase that it tells of, a row of recharge; only while `open`. */
  rechargeId?: number;
  open?: Flag;
}

declare module "#content/tab" {
  interface Tables {
    chatsystem: Table<ChatSystem>;
  }
}

export default table<ChatSystem>({});
