import {
  BEST_RESUMES,
  BUN,
  CHOCO_DRILL,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  GOLD_DRILL,
  LIVE_CARD,
  LUNCH,
  MEDALS,
  PURSE,
  RESUMES,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TOWER_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { PRODUCT, packPrices } from "#content/tables/offers/recharge";
import { firstStage } from "#content/tables/stages/stage";

/** A pack: bought with money or diamonds, seen as a video, or free. */
export interface CashGift {
  id: number;
  name: string;
  /** What stands in its tray: 1 and 6 things, 2 and 3 treasures, 4 a hero; 5 has none. */
  floorType: 1 | 2 | 3 | 4 | 5 | 6;
  /** Items, treasures, or the hero. */
  goods: number[];
  /** What is seen in place of the goods. */
  picture?: Picture;
  /** In yuan; 0 for all others. */
  price: number;
  /** A row of recharge; 0: the free one that has a place of its own on the page. */
  rechargeId?: number;
  diamond?: number;
  /** The video for it, a row of advertiseAdd. */
  adBuy?: number;
  /** How often it can be had, by VIP level; the last number holds for all above. */
  buyNum: number[];
  vipLimit?: number;
  /** Counted anew: 1 every day, 2 every Monday. */
  reset?: 1 | 2;
  /** The highest come first, and all without one after them. */
  order?: number;
  gift: Price[];
  /** So many of them are shown large. */
  giftS?: number;
  /** From 2 on: of all this one thing can be chosen. */
  rewardT?: number;
  /** A fight that shows the hero's skills, a row of jssy. */
  showSkill?: number;
  /** It is no news to anybody. */
  initPack?: 1;

  /** Who sees it: all of this must be so, or (1) any of it. */
  visLimit?: 1;
  stageVis?: number;
  levelVis?: number;
  vipVis?: number;
  starVis?: [hero: number, star: number][];
  /** Packs of the same page that are sold out. */
  giftVis?: number[];
  cardVis?: [model: "DrawModel" | "DrawTreasureModel", pool: number, draws: number][];
  rechargeVis?: [product: number, times: number][];
}

declare module "#content/tab" {
  interface Tables {
    cashGift: Table<CashGift>;
  }
}

type Pack = Omit<CashGift, "id" | "price" | "rechargeId">;
type More = Partial<Omit<CashGift, "id">>;
type Show = readonly [floorType: CashGift["floorType"], ...goods: number[]];

const [DAILY, WEEKLY] = [{ reset: 1 }, { reset: 2 }] as const satisfies More[];
const pack = (name: string, [floorType, ...goods]: Show, gift: Price[], more: More = {}): Pack & More => ({
  name,
  floorType,
  goods,
  gift,
  buyNum: [1],
  ...more,
});
const free = (gift: Price): Pack & More =>
  pack("免费便当", [1, gift[0]], [gift], { rechargeId: 0, reset: 1, initPack: 1 });
/** Meals: nobody has to hear of these. */
const benefit = (name: string, picture: Picture, gift: Price[], more: More): Pack & More =>
  pack(name, [1, 0], gift, { ...more, picture, initPack: 1 });

const [DANCER, MELON] = [112, 114];
const [CAT, TILL, STEAMER, BELL, PAN, CAKES] = [108001, 108003, 108005, 108006, 108008, 108016];
/** What a treasure is put together from. */
const parts = (...treasures: number[]): Price[] => treasures.map((treasure) => [treasure + 1000, 20]);

const packs: { [id: number]: Pack & More } = {
  // The machine in the shop.
  1: pack(
    "勋章一大把",
    [1, MEDALS],
    [
      [MEDALS, 60],
      [DIAMONDS, 60],
    ],
    { ...DAILY, buyNum: [2], giftS: 2 },
  ),
  2: free([LUNCH, 1]),
  3: pack(
    "面试便当",
    [1, FAIR_TICKET],
    [
      [FAIR_TICKET, 5],
      [MEDALS, 30],
      [TEA, 2],
    ],
    { ...DAILY, giftS: 1 },
  ),
  4: pack(
    "钻石便当",
    [1, DIAMONDS],
    [
      [DIAMONDS, 300],
      [MEDALS, 100],
      [FAIR_TICKET, 5],
      [PURSE, 10],
    ],
    { giftS: 2 },
  ),
  5: pack(
    "鉴宝便当",
    [1, TREASURE_TICKET],
    [
      [TREASURE_TICKET, 12],
      [DIAMONDS, 100],
      [FEAST, 2],
    ],
    {
      ...WEEKLY,
      buyNum: [1, 1, 1, 2],
      giftS: 1,
    },
  ),
  6: pack(
    "随您挑便当",
    [5],
    [
      [FAIR_TICKET, 12],
      [TREASURE_TICKET, 14],
      [RIDE_TICKET, 14],
    ],
    { ...WEEKLY, rewardT: 2, giftS: 1 },
  ),
  7: pack("老物件便当", [2, CAT, STEAMER, CAKES], [...parts(CAT, STEAMER), [TREASURE_TICKET, 16], [PURSE, 10]], {
    giftS: 2,
  }),
  8: pack(
    "兜风便当",
    [1, RIDE_TICKET],
    [
      [RIDE_TICKET, 8],
      [TEA, 3],
      [PURSE, 5],
    ],
    { ...WEEKLY, giftS: 1 },
  ),
  9: pack(
    "甜甜便当",
    [4, MELON],
    [
      [MELON, 1],
      [DIAMONDS, 300],
      [MEDALS, 100],
      [FAIR_TICKET, 5],
    ],
    { giftS: 2 },
  ),
  10: pack(
    "贵宾便当",
    [1, STAR_TICKET],
    [
      [STAR_TICKET, 3],
      [FAIR_TICKET, 12],
      [DIAMONDS, 300],
      [MEDALS, 60],
    ],
    {
      ...WEEKLY,
      vipLimit: 3,
      vipVis: 2,
      giftS: 2,
    },
  ),
  11: pack(
    "擂台便当",
    [1, BUN],
    [
      [BUN, 5],
      [MEDALS, 30],
    ],
    { ...DAILY, stageVis: firstStage + 29, giftS: 2 },
  ),
  12: pack(
    "爬楼便当",
    [1, TOWER_TICKET],
    [
      [TOWER_TICKET, 5],
      [MEDALS, 40],
      [TEA, 2],
    ],
    { ...DAILY, giftS: 1 },
  ),
  // Whoever has bought the other old things, too.
  13: pack("更老的物件", [3, TILL, BELL, PAN], [...parts(TILL, BELL), [TREASURE_TICKET, 30], [DIAMONDS, 300]], {
    giftVis: [7],
    giftS: 2,
  }),
  14: pack(
    "熟客便当",
    [1, BEST_RESUMES],
    [
      [BEST_RESUMES, 1],
      [FAIR_TICKET, 8],
      [MEDALS, 60],
    ],
    {
      ...WEEKLY,
      visLimit: 1,
      vipVis: 4,
      rechargeVis: [[PRODUCT.monthPass, 1]],
      giftS: 1,
    },
  ),

  // While chocolate is broken.
  15: free([CHOCO_DRILL, 1]),
  16: pack(
    "舞阿姨的大餐",
    [4, DANCER],
    [
      [DANCER, 1],
      [DIAMONDS, 600],
      [MEDALS, 60],
      [FAIR_TICKET, 10],
      [CHOCO_DRILL, 10],
    ],
    { order: 9, showSkill: 4 },
  ),
  17: pack(
    "三个钻头",
    [6, CHOCO_DRILL],
    [
      [CHOCO_DRILL, 3],
      [TEA, 1],
      [PURSE, 2],
    ],
    {
      ...DAILY,
      diamond: 60,
      buyNum: [3],
      order: 8,
    },
  ),
  18: pack("老宝贝", [2, BELL, CAT, PAN], [...parts(BELL, CAT, PAN), [TREASURE_TICKET, 8], [CHOCO_DRILL, 5]], {
    buyNum: [2],
    order: 7,
  }),
  19: pack(
    "夜宵",
    [1, FEAST],
    [
      [FEAST, 1],
      [DIAMONDS, 60],
      [CHOCO_DRILL, 2],
      [MEDALS, 30],
    ],
    { ...DAILY, order: 6 },
  ),
  20: pack(
    "工具盒",
    [6, GOLD_DRILL],
    [
      [CHOCO_DRILL, 6],
      [GOLD_DRILL, 10],
      [MEDALS, 60],
    ],
    { ...DAILY, order: 5 },
  ),
  21: pack("视频加餐", [6, CHOCO_DRILL], [[CHOCO_DRILL, 1]], { ...DAILY, adBuy: 16 }),
  22: pack(
    "收藏家便当",
    [3, TILL, STEAMER, CAKES],
    [...parts(TILL, STEAMER, CAKES), [TREASURE_TICKET, 16], [CHOCO_DRILL, 12]],
  ),
  23: pack(
    "直播间便当",
    [1, LIVE_CARD],
    [
      [LIVE_CARD, 5],
      [DIAMONDS, 300],
      [CHOCO_DRILL, 5],
    ],
  ),

  // Every day, and every week.
  24: free([TEA, 1]),
  25: benefit(
    "早餐",
    "tex/packs/breakfast",
    [
      [DIAMONDS, 60],
      [BUN, 5],
      [MEDALS, 20],
    ],
    DAILY,
  ),
  26: benefit(
    "午餐",
    "tex/packs/lunch",
    [
      [DIAMONDS, 120],
      [FAIR_TICKET, 3],
      [MEDALS, 30],
    ],
    DAILY,
  ),
  27: benefit(
    "茶点",
    "tex/packs/tea",
    [
      [DIAMONDS, 180],
      [TREASURE_TICKET, 5],
      [TEA, 3],
    ],
    DAILY,
  ),
  28: benefit(
    "晚餐",
    "tex/packs/dinner",
    [
      [DIAMONDS, 300],
      [FAIR_TICKET, 5],
      [MEDALS, 60],
      [FEAST, 1],
    ],
    DAILY,
  ),
  29: benefit(
    "周末早午餐",
    "tex/packs/brunch",
    [
      [DIAMONDS, 300],
      [RESUMES, 3],
      [MEDALS, 100],
    ],
    WEEKLY,
  ),
  30: benefit(
    "全家宴",
    "tex/packs/feast",
    [
      [DIAMONDS, 680],
      [STAR_TICKET, 3],
      [FAIR_TICKET, 10],
      [MEDALS, 100],
    ],
    WEEKLY,
  ),
};

export default table<CashGift>(
  withId<CashGift>(
    Object.fromEntries(
      Object.entries(packs).map(([id, row]) => {
        const price = packPrices[Number(id)] ?? 0;
        return [id, { ...row, price, rechargeId: price ? PRODUCT.packs + Number(id) : row.rechargeId }];
      }),
    ),
  ),
);
