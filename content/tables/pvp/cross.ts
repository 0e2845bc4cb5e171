import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Streets that play against each other. */
export interface ServerGroup {
  name: string;
}

declare module "#content/tab" {
  interface Tables {
    cross: Table<ServerGroup>;
  }
}

export default table<ServerGroup>({ 1: { name: "邻街联盟" } });
