import { encounters } from "#content/encounters";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Something odd at a stop. */
export interface Odd {
  title: string;
  /** How it begins, a row of rogueTalk. */
  des: number;
}

declare module "#content/tab" {
  interface Tables {
    rogueEvent: Table<Odd>;
  }
}

/** The first line of the talk of event n. */
export const firstLine = (n: number): number => 100 * n;

export default table<Odd>(
  Object.fromEntries(encounters.map(({ title }, i) => [i + 1, { title, des: firstLine(i + 1) }])),
);
