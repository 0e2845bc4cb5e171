import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The welcome party. */
export interface Carnival {
  /** The tasks of each day, rows of actTask. */
  actTask: number[][];
  /** What the score brings, rows of carnivalG. */
  stageGift: number[];
}

declare module "#content/tab" {
  interface Tables {
    carnival: Table<Carnival>;
  }
}

const upTo = (count: number, first = 1): number[] => Array.from({ length: count }, (_, i) => first + i);

export default table<Carnival>({
  1: { actTask: upTo(7).map((day) => upTo(6, 26000 + 10 * day + 1)), stageGift: upTo(8) },
});
