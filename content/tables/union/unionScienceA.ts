import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Skills of the union's science. */
export interface UnionSkill {
  /** A skillBase row. */
  skill: number;
  lv: number;
}

declare module "#content/tab" {
  interface Tables {
    unionScienceA: Table<UnionSkill>;
  }
}

export default table<UnionSkill>(each(1, 5, (lv) => ({ skill: 2004, lv })));
