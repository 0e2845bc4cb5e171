/*
 * Lays out the chocolate bars and their prizes. digConfig lists the rows by key and takes one
 * drill a square, so the product of both sides is the most a bar can cost. The rows marked as a
 * cycle form the tail that repeats.
 */
import {
  BEST_RESUMES,
  CAMP_TICKET,
  DIAMONDS,
  FAIR_TICKET,
  GALLERY_TICKET,
  GOLDEN_RIDE_TICKET,
  RESUMES,
  RIDE_TICKET,
  STAR_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A bar of chocolate. */
export interface ChocolateBar {
  id: number;
  /** Its columns and rows. */
  Length: number;
  width: number;
  /** What three golden kernels bring; never what lies in a square besides. */
  mainGift: Price[];
  /**
   * Equals the row's key throughout this table, while digConfig names bars by key.
   */
  order: number;
  /** After the last bar these come again. */
  cycle?: true;
  /** Worth looking forward to. */
  mainSignal?: true;
}

declare module "#content/tab" {
  interface Tables {
    digLtry: Table<ChocolateBar>;
  }
}

type Bar = Omit<ChocolateBar, "id">;
/**
 * Every price after the two sides lands in mainGift: bar 2 gets 4 x 3 = 12 squares and two prizes.
 */
const bar = (order: number, Length: number, width: number, ...mainGift: Price[]): Bar => ({
  Length,
  width,
  mainGift,
  order,
});

/**
 * The first eight bars hold 167 squares; each round of the last four adds 30 + 35 + 35 + 35 = 135.
 */
export default table<ChocolateBar>(
  withId<ChocolateBar>({
    1: bar(1, 3, 3, [FAIR_TICKET, 2]),
    2: bar(2, 4, 3, [RIDE_TICKET, 2], [DIAMONDS, 20]),
    3: { ...bar(3, 4, 4, [RESUMES, 1], [TREASURE_TICKET, 1]), mainSignal: true },
    4: bar(4, 4, 5, [CAMP_TICKET, 2], [DIAMONDS, 30]),
    5: bar(5, 5, 5, [STAR_TICKET, 3], [GALLERY_TICKET, 1]),
    6: bar(6, 5, 5, [FAIR_TICKET, 4], [DIAMONDS, 40]),
    7: { ...bar(7, 6, 5, [BEST_RESUMES, 1], [GOLDEN_RIDE_TICKET, 1]), mainSignal: true },
    8: bar(8, 6, 5, [TREASURE_TICKET, 4], [DIAMONDS, 50]),
    9: { ...bar(9, 6, 5, [FAIR_TICKET, 6]), cycle: true },
    10: { ...bar(10, 7, 5, [STAR_TICKET, 5]), cycle: true },
    11: { ...bar(11, 7, 5, [CAMP_TICKET, 5], [DIAMONDS, 50]), cycle: true },
    12: { ...bar(12, 7, 5, [BEST_RESUMES, 2]), cycle: true, mainSignal: true },
  }),
);
