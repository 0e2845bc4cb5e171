import { GOLD, MEDALS } from "#content/items";
import { pieceOf } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import heroBase, { type HeroBase } from "#content/tables/heroes/heroBase";
import type { Price } from "#content/tables/items/itemBuy";
import type { Vtuber } from "#content/tables/streamers/vtuber";
import vtuber from "#content/tables/streamers/vtuber";

/** What happens when an item is used. */
export interface ItemGift {
  /** 1 a box that shows what is in it, 3 a box of which one thing can be chosen, 2 as much as so many minutes of idle work earn. */
  type?: 1 | 2 | 3;
  reward: Price[];
  /** The most that can be used at once. */
  useL: number;
  /** How the rewards are shown: in the large pop-up, as lines that float by (2), in the small pop-up (3). */
  board?: 2 | 3;
  /** Its explanation shows what is in it. */
  tips?: 1;
}

declare module "#content/tab" {
  interface Tables {
    itemGift: Table<ItemGift>;
  }
}

const HERO = 1;
/** A few fragments of one hero of these qualities. */
const applicants = (from: number, to: number): ItemGift => ({
  type: 3,
  reward: Object.values(heroBase.rows as { [id: number]: HeroBase }).flatMap(({ is, type, qu, fr }): Price[] =>
    is && type === HERO && from <= qu && qu <= to ? [[fr!, 10]] : [],
  ),
  useL: 50,
});

export default table<ItemGift>({
  // A bag of change, a box of groceries, two hours of work, applications, half an hour of work, those of the best.
  102001: { reward: [[GOLD, 500]], useL: 100, board: 2, tips: 1 },
  102002: {
    type: 1,
    reward: [
      [GOLD, 1000],
      [MEDALS, 20],
    ],
    useL: 50,
    tips: 1,
  },
  102003: { type: 2, reward: [[GOLD, 120]], useL: 50 },
  102004: applicants(1, 3),
  102005: { type: 2, reward: [[GOLD, 30]], useL: 50 },
  102006: applicants(4, 6),
  // From the streamers' fans.
  102007: {
    type: 3,
    reward: Object.values(vtuber.rows as { [id: number]: Vtuber }).map(({ id }): Price => [pieceOf(id), 2]),
    useL: 50,
  },
});
