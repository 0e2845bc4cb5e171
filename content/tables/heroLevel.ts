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

/** A stage's reward pays the lord's next level and those of six seats. */
export default table<HeroLevel>(each(1, 300, (level) => ({ cost: 6 + 2 * level, pcost: 18 + 6 * level })));
