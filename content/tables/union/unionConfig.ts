import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A level of the union. */
export interface UnionConfig {
  /** Members, vice leaders and directors at most. */
  numA: number;
  numF: number;
  numZ: number;
  /** The fund that it takes to reach the next level. */
  exp: number;
  /** What members have to donate in a day for each of the five boxes. */
  section: number[];
}

declare module "#content/tab" {
  interface Tables {
    unionConfig: Table<UnionConfig>;
  }
}

/** A member gives 100 a day without diamonds. */
const section = [100, 300, 500, 750, 1000];
const row = (numA: number, numF: number, numZ: number, exp: number): UnionConfig => ({
  numA,
  numF,
  numZ,
  exp,
  section,
});

export default table<UnionConfig>({
  1: row(15, 1, 2, 2000),
  2: row(16, 1, 2, 5000),
  3: row(18, 1, 3, 10_000),
  4: row(20, 1, 3, 16_000),
  5: row(22, 2, 3, 24_000),
  6: row(24, 2, 4, 34_000),
  7: row(26, 2, 4, 46_000),
  8: row(27, 2, 4, 60_000),
  9: row(28, 2, 5, 80_000),
  10: row(30, 2, 5, 0),
});
