import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Stars of treasures. Lists go by quality, from 1. */
export interface TreasureStar {
  /** Fragments for the next one; the last has none. */
  costA?: number[];
  /** What a treasure of this star is worth, as power for everybody. */
  sc: number[];
}

declare module "#content/tab" {
  interface Tables {
    treasureStar: Table<TreasureStar>;
  }
}

const STARS = 10;
const FIRST = [0, 0, 0, 10, 15, 20, 25];
const WORTH = [0, 0, 0, 4, 6, 9, 14];

export default table<TreasureStar>(
  each(1, STARS, (star) => ({
    costA: star < STARS ? FIRST.map((first) => first * Math.ceil((star + 1) / 2)) : undefined,
    sc: WORTH.map((worth) => worth * (star + 1)),
  })),
);
