/*
 * Names three effects of the mine's science by number; 3 has no row, and only effects counted in
 * thousandths carry a type.
 */
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** An effect of the mine's science. */
export interface MinerScienceDes {
  name: string;
  /** 1: in thousandths. */
  type?: 1;
}

declare module "#content/tab" {
  interface Tables {
    minerScienceDes: Table<MinerScienceDes>;
  }
}

export default table<MinerScienceDes>({
  1: { name: "钻头恢复加快", type: 1 },
  2: { name: "钻头上限" },
  4: { name: "研究加快", type: 1 },
});
