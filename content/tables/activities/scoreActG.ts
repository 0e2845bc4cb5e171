/*
 * Sets the gifts for a filling tip jar, in the row shape of the party's gifts but scored in TIP.
 */
import { BEST_RESUMES, DIAMONDS, FAIR_TICKET, RIDE_TICKET, STAR_TICKET, TIP } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { ScoreGift } from "#content/tables/activities/carnivalG";
import type { Price } from "#content/tables/items/itemBuy";

declare module "#content/tab" {
  interface Tables {
    scoreActG: Table<ScoreGift>;
  }
}

const gift = (score: number, ...award: Price): Omit<ScoreGift, "id"> => ({ score: [TIP, score], award });

/**
 * Six daily tasks of 10 tips make 60: four days give 240, so the last gift at 250 takes a fifth.
 */
export default table<ScoreGift>(
  withId<ScoreGift>({
    1: gift(50, RIDE_TICKET, 3),
    2: gift(100, FAIR_TICKET, 4),
    3: gift(150, DIAMONDS, 80),
    4: gift(200, STAR_TICKET, 5),
    5: gift(250, BEST_RESUMES, 2),
  }),
);
