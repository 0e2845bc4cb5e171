import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Prizes of the handbook, in per mille; the last one taken counts. */
export interface HandbookAward {
  atkprop: number;
  hpprop: number;
  /** Power. */
  zhanli: number;
}

declare module "#content/tab" {
  interface Tables {
    handbookaward: Table<HandbookAward>;
  }
}

export default table<HandbookAward>(
  each(1, 20, (prize) => ({ atkprop: 5 * prize, hpprop: 5 * prize, zhanli: 5 * prize })),
);
