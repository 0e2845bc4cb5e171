import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What counts how much when a team is rated. Each column is read by a number of its own: a level, star, quality or job. */
export interface Rating {
  /** By a hero's star, quality and job. */
  xj: number;
  pz: number;
  zyxs: number;
  /** By star and colour of a vehicle; */
  sc: number;
  scpz: number;
  /** of a suit of treasures that gives a skill to cast, */
  zdbw: number;
  zdpz: number;
  /** and of one that does not. */
  bw: number;
  bwpz: number;
  /** By the level of a skill of the union's science. */
  ghkj: number;
}

declare module "#content/tab" {
  interface Tables {
    zz: Table<Rating>;
  }
}

/** Guards and helpers are worth more than their attack says. */
const jobs = [1.3, 1, 1, 1.2];
const hundredths = (n: number) => Math.round(100 * n) / 100;

export default table<Rating>(
  each(1, 30, (n) => ({
    xj: hundredths(0.95 + 0.05 * n),
    pz: hundredths(0.7 + 0.1 * n),
    zyxs: jobs[n - 1] ?? 1,
    sc: hundredths(0.02 * n),
    scpz: hundredths(0.5 + 0.1 * n),
    zdbw: hundredths(0.03 * n),
    zdpz: hundredths(0.7 + 0.1 * n),
    bw: hundredths(0.02 * n),
    bwpz: hundredths(0.7 + 0.1 * n),
    ghkj: hundredths(0.03 * n),
  })),
);
