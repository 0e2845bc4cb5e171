import type { Table } from "#content/tab";
import heroBase, { type HeroBase } from "#content/tables/heroes/heroBase";

/** Heroes that the computer plays: assists, chapter bosses' teams, and roles off the grid. */
export type HeroNpc = HeroBase;

declare module "#content/tab" {
  interface Tables {
    heroNpc: Table<HeroNpc>;
  }
}

/** The same people as the player's; they work for somebody else. */
export default { rows: heroBase.rows };
