import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of opening chests: a cup that fills. */
export interface ChestLevel {
  /** What fills it; the last one stays full. */
  exp: number;
  /** Gold that lies in every chest. */
  gold: number;
}

declare module "#content/tab" {
  interface Tables {
    chestLv: Table<ChestLevel>;
  }
}

export default table<ChestLevel>(each(1, 30, (level) => ({ exp: 20 + 15 * level, gold: 20 + 10 * level })));
