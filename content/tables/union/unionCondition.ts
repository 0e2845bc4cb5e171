import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The power that a union can ask for, by the day of the server: from the first day on, before the second. */
export interface UnionCondition {
  day1: number;
  day2: number;
  /** In the middle of the choices; how far they reach from it, in per mille; how many there are. */
  zhanli: number;
  span: number;
  num: number;
}

declare module "#content/tab" {
  interface Tables {
    unionCondition: Table<UnionCondition>;
  }
}

const from = (day1: number, day2: number, zhanli: number): UnionCondition => ({
  day1,
  day2,
  zhanli,
  span: 600,
  num: 6,
});

export default table<UnionCondition>({
  1: from(1, 4, 20_000),
  2: from(4, 8, 60_000),
  3: from(8, 15, 200_000),
  4: from(15, 30, 800_000),
  5: from(30, 99_999, 3_000_000),
});
