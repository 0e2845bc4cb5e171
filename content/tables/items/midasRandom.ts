import type { Table } from "#content/tab";
import { table } from "#content/table";

/** By how much luck multiplies gold that is bought. */
export interface Luck {
  random: number;
  /** What the number is written on. */
  pic?: "red" | "purple";
}

declare module "#content/tab" {
  interface Tables {
    midasRandom: Table<Luck>;
  }
}

export default table<Luck>({
  1: { random: 1 },
  2: { random: 1.5, pic: "red" },
  3: { random: 2, pic: "red" },
  4: { random: 5, pic: "red" },
  5: { random: 10, pic: "purple" },
});
