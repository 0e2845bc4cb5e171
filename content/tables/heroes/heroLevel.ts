import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the step from a level to the next costs, in gold. */
export interface HeroLevel {
  /** A growth seat's. */
  cost: number;
  /** The lord's. */
  pcost: number;
}

declare module "#content/tab" {
  interface Tables {
    heroLevel: Table<HeroLevel>;
  }
}

/** With tasks and idle work, a stage pays about a level of the lord and of every seat; so it does while few sit there. */
export default table<HeroLevel>(
  each(1, 300, (level) => ({ cost: Math.max(46, 8 + 3 * level), pcost: Math.max(120, 24 + 9 * level) })),
);
