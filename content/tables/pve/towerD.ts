/*
 * Builds the milestones of the four camp towers, one row for every third floor, with a separate
 * reward list for each camp.
 */
import { CAMP_ROWS, wares } from "#content/floors";
import { DIAMONDS, MEDALS } from "#content/items";
import { each, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Milestones in each tower of a camp. */
export interface TowerMilestone {
  id: number;
  /** Floors that must be passed. */
  tg: number;
  /** What it pays, by tower. */
  jl1: Price[];
  jl2: Price[];
  jl3: Price[];
  jl4: Price[];
}

declare module "#content/tab" {
  interface Tables {
    towerD: Table<TowerMilestone>;
  }
}

const EVERY = 3;
/**
 * Here n counts milestones, not floors, and camps count from 1 while wares counts from 0.
 * Milestone 1, at floor 3, adds 25 medals; milestone 2, at floor 6, adds 14 diamonds.
 */
const reward = (camp: number, n: number): Price[] => [
  [wares[camp - 1]!, 5],
  n % 2 ? [MEDALS, 20 + 5 * n] : [DIAMONDS, 10 + 2 * n],
];

/**
 * The quotient is not rounded, so CAMP_ROWS has to stay a multiple of EVERY.
 */
export default table<TowerMilestone>(
  withId<TowerMilestone>(
    each(1, CAMP_ROWS / EVERY, (n) => ({
      tg: EVERY * n,
      jl1: reward(1, n),
      jl2: reward(2, n),
      jl3: reward(3, n),
      jl4: reward(4, n),
    })),
  ),
);
