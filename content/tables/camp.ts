/*
 * Names the three camps by number and declares their table in Tables under the key camp.
 */
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The camps that heroes belong to. */
export interface Camp {
  name: string;
}

declare module "#content/tab" {
  interface Tables {
    camp: Table<Camp>;
  }
}

export default table<Camp>({
  1: { name: "街坊" },
  2: { name: "江湖" },
  3: { name: "潮玩" },
});
