import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How the numbers over fighters look, by their kind: opacity 0 to 1 and size. */
export interface BattleNumbers {
  a: number;
  s: number;
  /** The same on the main line once battles are full. */
  Aa: number;
  sA: number;
}

declare module "#content/tab" {
  interface Tables {
    battle_fn: Table<BattleNumbers>;
  }
}

const look = (a: number, s: number, Aa = a, sA = s): BattleNumbers => ({ a, s, Aa, sA });
/** 1 a hit, 2 healing, 3 critical, 4 blue, 5 blue-green, 6 skills, 7 orange, 8 words. */
export default table<BattleNumbers>({
  1: look(1, 1.05, 1, 0.95),
  2: look(1, 1),
  3: look(1, 1.15, 1, 1.05),
  4: look(1, 0.9),
  5: look(1, 0.9),
  6: look(1, 1.15, 1, 1),
  7: look(1, 1),
  8: look(1, 0.9),
});
