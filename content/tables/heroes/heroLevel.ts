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

/** At first the gold of the stages pays for a level each; later levels take ever more hours of idle work. */
const later = (level: number) => 1.39 * Math.max(level - 10, 0) ** 1.95;
export default table<HeroLevel>(
  each(1, 300, (level) => ({ cost: Math.round(85 + later(level)), pcost: Math.round(200 + 2.5 * later(level)) })),
);
