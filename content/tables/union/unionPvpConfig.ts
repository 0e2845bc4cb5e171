import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A phase of the guilds' war, in their order from 1; together they are a day. */
export interface UnionPvpConfig {
  /** Minutes. */
  open: number;
  /** What it is called, and what is said before the time that is left. */
  des1: string;
  des2: string;
}

declare module "#content/tab" {
  interface Tables {
    unionPvpConfig: Table<UnionPvpConfig>;
  }
}

export default table<UnionPvpConfig>({
  1: { open: 300, des1: "WAR_MATCHING", des2: "WAR_MATCHING_ENDS" },
  2: { open: 420, des1: "WAR_PREPARE", des2: "WAR_PREPARE_ENDS" },
  3: { open: 540, des1: "WAR_BATTLE", des2: "WAR_BATTLE_ENDS" },
  4: { open: 180, des1: "WAR_SETTLEMENT", des2: "WAR_SETTLEMENT_ENDS" },
});
