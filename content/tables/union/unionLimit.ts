import type { Table } from "#content/tab";
import { table } from "#content/table";

type Right = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 15;

/**
 * What a title allows. 1 name and badge, 2 notice, 3 handing over the lead; naming 4 vice leaders and 5 directors;
 * removing 6 vice leaders, 7 directors, 8 members and 9 whoever is on probation; 10 leaving; 11 requests to join,
 * 12 settings, 15 the area.
 */
type Rights = { [R in Right as `set${R}`]?: boolean };
export type UnionRight = keyof Rights;
export interface UnionLimit extends Rights {
  name: string;
  /** The hat: tex/union/hat/<pic>. */
  pic: string;
}

declare module "#content/tab" {
  interface Tables {
    unionLimit: Table<UnionLimit>;
  }
}

const may = (name: string, pic: string, ...rights: Right[]): UnionLimit => ({
  name,
  pic,
  ...Object.fromEntries(rights.map((right) => [`set${right}`, true])),
});

export default table<UnionLimit>({
  1: may("大厨", "head", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15),
  2: may("副厨", "sous", 2, 5, 7, 8, 9, 10, 11, 12),
  3: may("厨师", "cook", 9, 10, 11),
  // In the hall of another union everybody counts as a member: more rights would show buttons there.
  4: may("帮厨", "helper", 10),
  5: may("试工", "trial", 10),
});
