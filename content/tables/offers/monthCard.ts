import { BOMB, DIAMONDS, FAIR_TICKET, GOLD_DRILL, LUNCH, TEA } from "#content/items";
import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { PRODUCT } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";

/** Cards that bring something every day. */
export interface MonthCard {
  id: number;
  /** On its tab there is little room. */
  mcNam: string;
  tabNam: string;
  /** Days that a purchase lasts; without them it never ends. */
  time?: number;
  /** In yuan, and the product that is paid for. A card without a price comes by what the player did. */
  cost: number;
  payId?: number;
  /** What must come first: a stage of the main line, by its place, that has been won. */
  active?: [kind: 1, stage: number][];
  /** Days before its end from which on it can be renewed. */
  renew?: number;
  /** So many days wait for the player beside today. */
  retain: number;
  item: Price[];

  /** Owning it spares the videos. */
  freeAd?: Flag;
  /** More free quick shifts a day, and seconds of idle work. */
  afkCount?: number;
  afkTime?: number;
  /** More drills that come back by themselves. */
  mine?: number;

  /** Seen from a stage on, up to a level of the boss, up to a VIP level, after a day of the server. */
  stageVis?: number;
  levelVis?: number;
  vipVis?: number;
  serVis?: number;
}

declare module "#content/tab" {
  interface Tables {
    monthCard: Table<MonthCard>;
  }
}

const HOUR = 3600;
const [MONTH, WEEK] = [29, 6];
/** Until then only the diamonds' shop has one. */
const CARDS_FROM = firstStage + 15;

export default table<MonthCard>(
  withId<MonthCard>({
    2: {
      mcNam: "CARD_2",
      tabNam: "CARD_TAB_2",
      time: 30,
      cost: 30,
      payId: PRODUCT.monthPass,
      renew: 3,
      retain: MONTH,
      item: [
        [DIAMONDS, 100],
        [FAIR_TICKET, 1],
        [TEA, 2],
        [LUNCH, 2],
      ],
      afkCount: 2,
      afkTime: 4 * HOUR,
    },
    3: {
      mcNam: "CARD_3",
      tabNam: "CARD_TAB_3",
      cost: 98,
      payId: PRODUCT.foreverCard,
      retain: WEEK,
      item: [
        [DIAMONDS, 50],
        [TEA, 1],
      ],
      stageVis: CARDS_FROM,
    },
    5: {
      mcNam: "CARD_5",
      tabNam: "CARD_TAB_5",
      cost: 45,
      payId: PRODUCT.noVideos,
      retain: WEEK,
      item: [[DIAMONDS, 20]],
      freeAd: 1,
      stageVis: CARDS_FROM,
    },
    // Pays what the table "dividend" says.
    6: {
      mcNam: "CARD_6",
      tabNam: "CARD_TAB_6",
      cost: 0,
      active: [[1, 20]],
      retain: WEEK,
      item: [],
      afkTime: HOUR,
      stageVis: CARDS_FROM,
    },
    7: {
      mcNam: "CARD_7",
      tabNam: "CARD_TAB_7",
      time: 30,
      cost: 18,
      payId: PRODUCT.mineCard,
      renew: 3,
      retain: MONTH,
      item: [
        [GOLD_DRILL, 1],
        [BOMB, 1],
      ],
      mine: 10,
      stageVis: firstStage + 33,
    },
  }),
);
