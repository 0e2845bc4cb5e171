import { BRICKS, WOOD } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A floor of a house. Every list has a column for each street; `sp…`: of houses that are built of wood. */
export interface FacilityLv {
  /** So many taps; the next one brings the next floor. */
  Base: number[];
  sp: number[];
  /** The level that players see when it begins: one more with every tap. */
  baseShow: number[];
  spShow: number[];
  /** What a tap costs, and the one that brings the next floor; the last floor has none. */
  baseCost?: Price[];
  spCost?: Price[];
  baseLvCost?: Price[];
  spLvCost?: Price[];
  /** How often what a house gives comes with a tap, and with the next floor. */
  bc: number[];
  lc: number[];
}

declare module "#content/tab" {
  interface Tables {
    facilityLv: Table<FacilityLv>;
  }
}

export const FLOORS = 50;
/** Houses of later streets are dearer. */
const dear = [1, 1.3, 1.8, 2.5, 3.5];
const column = (value: number): number[] => dear.map(() => value);
const price = (item: number, base: number): Price[] => dear.map((times) => [item, Math.round(base * times)]);

/** The first floors are there at once. */
const tapsAt = (floor: number): number => Math.min(2 + Math.floor(floor / 3), 5);
/** The level shown at a floor: all taps until then. */
export const shownAt = (floor: number): number => (floor ? shownAt(floor - 1) + tapsAt(floor - 1) + 1 : 0);

export default table<FacilityLv>(
  each(0, FLOORS, (floor) => {
    const bricks = 30 * (1 + 0.45 * floor) ** 1.5;
    const wood = bricks / 4;
    const isLast = floor === FLOORS;
    return {
      Base: column(tapsAt(floor)),
      sp: column(tapsAt(floor)),
      baseShow: column(shownAt(floor)),
      spShow: column(shownAt(floor)),
      baseCost: isLast ? undefined : price(BRICKS, bricks),
      spCost: isLast ? undefined : price(WOOD, wood),
      baseLvCost: isLast ? undefined : price(BRICKS, 1.5 * bricks),
      spLvCost: isLast ? undefined : price(WOOD, 1.5 * wood),
      bc: column(1 + Math.floor(floor / 25)),
      lc: column(2 + Math.floor(floor / 10)),
    };
  }),
);
