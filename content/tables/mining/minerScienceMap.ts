import type { Table } from "#content/tab";
import { table } from "#content/table";
import { topLevels } from "#content/tables/mining/minerScience";

/** A row of the tree: its groups from left to right. */
export interface MinerScienceMap {
  /** The row of minerScience at level 0, and the top level. */
  group: [science: number, top: number][];
}

declare module "#content/tab" {
  interface Tables {
    minerScienceMap: Table<MinerScienceMap>;
  }
}

const line = (...groups: number[]): MinerScienceMap => ({
  group: groups.map((group) => [100 * group, topLevels[group]!]),
});

export default table<MinerScienceMap>({
  1: line(101),
  2: line(102, 103),
  3: line(104, 106, 105),
  4: line(107, 108),
});
