import { DIAMONDS, FAIR_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A box for points. Four of them make a stage, and one stage shows at a time. */
export interface StarBox {
  id: number;
  themeId: number;
  stage: number;
  /** Points that it needs. */
  score: number;
  /** 1: an item and how many. 2: luck, by which pieces of the star are multiplied from then on. */
  giftType: 1 | 2;
  gift: [item: number, count: number] | [times: number];
}

declare module "#content/tab" {
  interface Tables {
    ssrBox: Table<StarBox>;
  }
}

const PIECES = 103112;
const item = (stage: number, score: number, ...gift: [number, number]): Omit<StarBox, "id"> => ({
  themeId: 1,
  stage,
  score,
  giftType: 1,
  gift,
});
const luck = (stage: number, score: number, times: number): Omit<StarBox, "id"> => ({
  themeId: 1,
  stage,
  score,
  giftType: 2,
  gift: [times],
});

export default table<StarBox>(
  withId<StarBox>({
    1: item(1, 50, DIAMONDS, 100),
    2: luck(1, 100, 2),
    3: item(1, 200, FAIR_TICKET, 5),
    4: item(1, 300, PIECES, 20),
    5: item(2, 400, DIAMONDS, 300),
    6: luck(2, 500, 3),
    7: item(2, 700, FAIR_TICKET, 10),
    8: item(2, 1000, PIECES, 60),
  }),
);
