import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The union's science for one job. */
export interface UnionScience {
  attr: AttrValue;
}

declare module "#content/tab" {
  interface Tables {
    unionScience: Table<UnionScience>;
  }
}

/** Ten rows for each job: its number x 100 + the level. */
export default table<UnionScience>(
  Object.fromEntries(
    [1, 2, 3, 4].flatMap((job) =>
      Array.from({ length: 10 }, (_, i): [number, UnionScience] => [
        job * 100 + i + 1,
        { attr: [attr.atkPro, 5 * (i + 1)] },
      ]),
    ),
  ),
);
