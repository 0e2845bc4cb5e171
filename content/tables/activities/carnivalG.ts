/*
 * Sets the gifts along the candy score of the welcome party. The carnival row names them by key,
 * and scoreActG borrows the row shape for its own currency.
 */
import {
  BEST_RESUMES,
  CANDY,
  DIAMONDS,
  FAIR_TICKET,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A gift for points. */
export interface ScoreGift {
  id: number;
  /** What counts, and how much of it. */
  score: Price;
  award: Price;
}

declare module "#content/tab" {
  interface Tables {
    carnivalG: Table<ScoreGift>;
  }
}

const CARL = 115;
const gift = (score: number, ...award: Price): Omit<ScoreGift, "id"> => ({ score: [CANDY, score], award });

/**
 * The party's 42 tasks pay 10 candy each, 420 in all, so the last gift at 360 still leaves room to
 * miss six.
 */
export default table<ScoreGift>(
  withId<ScoreGift>({
    1: gift(30, TEA, 2),
    2: gift(60, FAIR_TICKET, 2),
    3: gift(100, RIDE_TICKET, 3),
    4: gift(150, TREASURE_TICKET, 3),
    5: gift(200, STAR_TICKET, 3),
    6: gift(250, DIAMONDS, 80),
    7: gift(300, BEST_RESUMES, 1),
    // Whoever stands there.
    8: gift(360, CARL, 1),
  }),
);
