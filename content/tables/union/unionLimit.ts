import type { Table } from "#content/tab";
import { table } from "#content/table";

type Right = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 15;

/**
 * What a title allows. 1 name and badge, 2 notice, 3 handing over the lead; naming 4 vice leaders and 5 directors;
 * removing 6 vice leaders, 7 directors, 8 members and 9 whoever is on probation; 10 leaving; 11 requests to join,
 * 12 settings, 15 the area.
 */
export type UnionLimit = { [R in Right as `set${R}`]?: boolean };

declare module "#content/tab" {
  interface Tables {
    unionLimit: Table<UnionLimit>;
  }
}

const may = (...rights: Right[]): UnionLimit => Object.fromEntries(rights.map((right) => [`set${right}`, true]));

export default table<UnionLimit>({
  // Leader, vice leader, director, member, member on probation.
  1: may(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15),
  2: may(2, 5, 7, 8, 9, 10, 11, 12),
  3: may(9, 10, 11),
  4: may(10),
  5: may(10),
});
