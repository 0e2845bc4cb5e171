import type { Table } from "#content/tab";
import { table } from "#content/table";
import treasure, { type Treasure } from "#content/tables/treasures/treasure";

/** A treasure that an adventure lends, at this star. */
export interface LentTreasure {
  treid: number;
  star: number;
}

declare module "#content/tab" {
  interface Tables {
    rogueTreasure: Table<LentTreasure>;
  }
}

const CASTS = 1;
const HOW_MANY = 20;
/** Those with a skill, the rarer the higher their star. */
const lent = (Object.values(treasure.rows) as Treasure[]).filter(({ type }) => type === CASTS).slice(0, HOW_MANY);

export default table<LentTreasure>(
  Object.fromEntries(lent.map(({ id, qu }, i) => [i + 1, { treid: id, star: qu - 1 }])),
);
