import type { Table } from "#content/tab";
import { table } from "#content/table";

/** By how much luck multiplies gold that is bought. */
export interface Luck {
  random: number;
  /** How often that happens, in percent. */
  chance: number;
  /** What the number is written on. */
  pic?: "red" | "purple";
}

declare module "#content/tab" {
  interface Tables {
    midasRandom: Table<Luck>;
  }
}

export default table<Luck>({
  1: { random: 1, chance: 70 },
  2: { random: 1.5, chance: 18, pic: "red" },
  3: { random: 2, chance: 9, pic: "red" },
  4: { random: 5, chance: 2.5, pic: "red" },
  5: { random: 10, chance: 0.5, pic: "purple" },
});
