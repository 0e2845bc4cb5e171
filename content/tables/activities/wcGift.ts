import { DIAMONDS, FAIR_TICKET, RIDE_TICKET, STAR_TICKET, TEA, TREASURE_TICKET } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A slice of the first week, by its day. */
export interface WeekGift {
  id: number;
  gift: Price[];
  /** 2: one of these, as the player likes. */
  giftType?: 2;
  /** On its slice, in place of a cell. */
  giftArt?: Picture;
  /** Who waits in the ice for it: 1 a hero, 2 a main gun. */
  giftMain?: [kind: 1 | 2, who: number];
  /** The poster that announces it, and what that says. */
  showAd?: string;
  awardDes?: string;
  /** When it is the last one that was eaten: the day that the street looks forward to. */
  iconC: number;
  /** On the street, while that day is looked forward to: its picture and its name. */
  mGIcon?: Picture;
  iconDc?: string;
}

declare module "#content/tab" {
  interface Tables {
    wcGift: Table<WeekGift>;
  }
}

const [LATECOMER, PIECES, FIZZY] = [107, 103107, 1001];

export default table<WeekGift>(
  withId<WeekGift>({
    1: { gift: [[FAIR_TICKET, 2]], iconC: 2 },
    2: {
      gift: [[LATECOMER, 1]],
      giftMain: [1, LATECOMER],
      showAd: "7days_day2",
      awardDes: "吃到第2片，冰桶里的人就归您",
      iconC: 7,
      mGIcon: "tex/ui/heroIcon/magician",
      iconDc: "球先生",
    },
    3: { gift: [[TEA, 5]], iconC: 7 },
    4: {
      gift: [
        [TREASURE_TICKET, 2],
        [RIDE_TICKET, 3],
        [DIAMONDS, 100],
      ],
      giftType: 2,
      iconC: 7,
    },
    5: { gift: [[STAR_TICKET, 5]], iconC: 7 },
    6: { gift: [[PIECES, 20]], iconC: 7 },
    7: {
      gift: [[FIZZY, 1]],
      giftArt: "tex/week/bottle",
      giftMain: [2, FIZZY],
      showAd: "7days_day7",
      awardDes: "吃完第7片，小滋就搬进店里",
      iconC: 7,
      mGIcon: "tex/week/bottleToGo",
      iconDc: "小滋",
    },
  }),
);
