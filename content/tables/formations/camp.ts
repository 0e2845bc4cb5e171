import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The camps that heroes belong to. */
export interface Camp {
  name: string;
  /** Its picture: tex/ui/icon/<icon>. */
  icon: string;
  /** Its seats strengthen 1 the heroes of a camp, 2 of a job; and which. */
  type: 1 | 2;
  param: number;
}

declare module "#content/tab" {
  interface Tables {
    camp: Table<Camp>;
  }
}

export default table<Camp>({
  1: { name: "街坊", icon: "street", type: 1, param: 1 },
  2: { name: "江湖", icon: "kungfu", type: 1, param: 2 },
  3: { name: "潮玩", icon: "trend", type: 1, param: 3 },
  4: { name: "远客", icon: "travel", type: 1, param: 4 },
});
