/*
 * Holds eight surprises of a show, each with its text and its reward, under keys written out by
 * hand.
 */
import { BEAR, FAN_MAIL, FLOWERS, HOUSE, LIVE_CARD, PLANE } from "#content/items";
import { FLOSSIE, MAX, pieceOf, SID } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Something that nobody had planned happens on air. */
export interface VtuberLiveSpe {
  des: string;
  award: Price[];
}

declare module "#content/tab" {
  interface Tables {
    vtuberLiveSpe: Table<VtuberLiveSpe>;
  }
}

/**
 * Rows 3 to 5 use pieceOf, so they give the same items that vtuber counts in joinsFor: row 3
 * brings one of the 10 pieces for which FLOSSIE joins.
 */
export default table<VtuberLiveSpe>({
  1: { des: "VTUBER_LIVE_1", award: [[BEAR, 1]] },
  2: { des: "VTUBER_LIVE_2", award: [[FLOWERS, 6]] },
  3: { des: "VTUBER_LIVE_3", award: [[pieceOf(FLOSSIE), 1]] },
  4: { des: "VTUBER_LIVE_4", award: [[pieceOf(SID), 1]] },
  5: { des: "VTUBER_LIVE_5", award: [[pieceOf(MAX), 1]] },
  6: { des: "VTUBER_LIVE_6", award: [[FAN_MAIL, 1]] },
  7: {
    des: "VTUBER_LIVE_7",
    award: [
      [PLANE, 1],
      [LIVE_CARD, 1],
    ],
  },
  8: { des: "VTUBER_LIVE_8", award: [[HOUSE, 1]] },
});
