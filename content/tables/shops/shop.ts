import {
  BEST_RESUMES,
  BUN,
  CAMP_TICKET,
  CHILI_OIL,
  CLAIM_SLIP,
  COIN_ENVELOPE,
  CUP_COINS,
  DIAMONDS,
  DUEL_COINS,
  FAIR_TICKET,
  FEAST,
  GALLERY_TICKET,
  GOLD,
  GOLDEN_RIDE_TICKET,
  GOLDEN_THREAD,
  GROCERIES,
  GUILD_COINS,
  HERBS,
  HONEY,
  LUNCH,
  MEDAL_ENVELOPE,
  MEDALS,
  NIGHT_COINS,
  PARTY_TICKET,
  POLISH,
  PURSE,
  RESUMES,
  RIDE_TICKET,
  STAMPS,
  STAR_TICKET,
  TEA,
  TOWER_TICKET,
  TREASURE_TICKET,
  VAULT_TICKET,
} from "#content/items";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What must be reached before goods are sold. */
export enum MarketLimitType {
  Stege = 1,
  /** A place in the city's cup, or a better one. */
  Rank,
  Stage,
  ServerDay,
  heroMaxStar,
  drawCardNum,
}

/** What shops sell. A row's id is its shop's, in thousands, and its place there; hundreds tell apart what takes turns there. */
export interface Goods {
  /** Its shop, of shopType, and the place on the shelf from 1. */
  shop: number;
  grid: number;
  item: Price;
  cost: Price;
  /** How often, until the shelf is filled again; without it there is no limit. */
  times?: number;
  /** Nobody needs a second one: it is never filled again. */
  once?: Flag;
  limit?: [MarketLimitType, number];
  /** 1: not seen before it is sold. */
  display?: Flag;
  /** It has a red dot while it can be had. */
  dot?: Flag;
  /** What is still paid, in tenths. */
  discount?: number;
  /** It costs nothing, and says so. */
  free?: Flag;
}

declare module "#content/tab" {
  interface Tables {
    shop: Table<Goods>;
  }
}

type Offer = [item: number, count: number, price: number, times?: number, more?: Partial<Goods>];

/** A shelf, place by place; prices without a currency of their own are in the shop's. */
const shelf = (shop: number, currency: number, ...offers: Offer[]): { [id: number]: Goods } =>
  Object.fromEntries(
    offers.map(([item, count, price, times, more], i) => [
      1000 * shop + i + 1,
      { shop, grid: i + 1, item: [item, count], cost: [currency, price], times, ...more },
    ]),
  );
/** The same, where several things take turns at each place. */
const turns = (shop: number, currency: number, ...places: Offer[][]): { [id: number]: Goods } =>
  Object.assign(
    {},
    ...places[0]!.map((_, turn) =>
      Object.fromEntries(
        Object.entries(shelf(shop, currency, ...places.map((offers) => offers[turn]!))).map(([id, goods]) => [
          Number(id) + 100 * turn,
          goods,
        ]),
      ),
    ),
  );
const gift = { free: 1, dot: 1 } as const;
/** What costs gold here. */
const gold = (price: number): Partial<Goods> => ({ cost: [GOLD, price] });
const { Stege, Rank, Stage, ServerDay, heroMaxStar, drawCardNum } = MarketLimitType;

/** Pieces of heroes and main guns, who sell their story to one shop each. */
const [HAIROLD, AUNT_DISCO, DAWN_YAWN, LUCK, MOON, CANOE] = [103110, 103112, 103108, 103117, 103119, 103123];
const [PIP, RAIN, HONK, DIVER, CANDY, CLICK] = [103101, 103106, 103113, 103120, 103115, 103124];
const [PEPPERED_TEA, ENCORE] = [103116, 103122];
const [FIZZY, TOAST, SPATULA] = [114001, 114002, 109034];
const [ROPE_FRAME, MOON_FRAME, CLOCK_FRAME] = [195004, 195005, 195006];

/** Every shop has something that no other one sells: heroes, a frame, a gun or a treasure. */
export default table<Goods>({
  ...turns(
    1,
    DIAMONDS,
    [
      [LUNCH, 1, 0, 1, gift],
      [TEA, 1, 0, 1, gift],
      [PURSE, 2, 0, 1, gift],
    ],
    [
      [MEDALS, 50, 125, 2, { discount: 5 }],
      [MEDALS, 30, 105, 2, { discount: 7 }],
      [MEDALS, 20, 80, 3, { discount: 8 }],
    ],
    [
      [FAIR_TICKET, 1, 48, 3, { discount: 8 }],
      [TREASURE_TICKET, 1, 35, 3, { discount: 7 }],
      [RIDE_TICKET, 1, 40, 3, { discount: 8 }],
    ],
    [
      [POLISH, 5, 10_000, 3, gold(10_000)],
      [CHILI_OIL, 20, 12_000, 3, gold(12_000)],
      [BUN, 1, 8000, 3, gold(8000)],
    ],
    [
      [PIP, 2, 6000, 3, gold(6000)],
      [RAIN, 2, 9000, 3, gold(9000)],
      [HONK, 2, 9000, 3, gold(9000)],
    ],
    [
      [FEAST, 1, 60, 2],
      [GROCERIES, 2, 50, 3],
      [TEA, 2, 30, 3],
    ],
    [
      [DIVER, 3, 60, 4],
      [CANDY, 2, 80, 4],
      [CLICK, 2, 80, 4],
    ],
    [
      [TOWER_TICKET, 1, 14, 2, { discount: 7 }],
      [VAULT_TICKET, 1, 24, 1, { discount: 8 }],
      [PARTY_TICKET, 1, 24, 1, { discount: 8 }],
    ],
    [
      [RESUMES, 1, 150, 2],
      [GALLERY_TICKET, 1, 180, 1],
      [GOLDEN_RIDE_TICKET, 1, 200, 1],
    ],
  ),
  ...shelf(
    2,
    CUP_COINS,
    [GOLD, 3000, 0, 1, gift],
    [BUN, 1, 15, 3],
    [FAIR_TICKET, 1, 40, 2],
    [HAIROLD, 5, 40, 12],
    [AUNT_DISCO, 2, 60, 15, { limit: [Stege, 3] }],
    [FIZZY, 1, 30, 15],
    [ROPE_FRAME, 1, 900, 1, { once: 1 }],
    [MEDALS, 20, 50, 10, { discount: 8 }],
    [CHILI_OIL, 50, 40, 5],
    [STAR_TICKET, 1, 90, 3, { limit: [Stege, 5] }],
    [BEST_RESUMES, 1, 600, 1, { limit: [Rank, 50] }],
    [GOLDEN_RIDE_TICKET, 1, 200, 2, { limit: [ServerDay, 14] }],
  ),
  ...shelf(
    3,
    NIGHT_COINS,
    [PURSE, 2, 0, 1, gift],
    [STAMPS, 10, 40, 3],
    [DAWN_YAWN, 2, 30, 3],
    [LUCK, 1, 60, 2, { limit: [drawCardNum, 30] }],
    [SPATULA, 1, 80, 1],
    [MOON_FRAME, 1, 1200, 1, { once: 1 }],
    [TREASURE_TICKET, 1, 60, 2],
    [POLISH, 10, 40, 2],
    [GALLERY_TICKET, 1, 120, 1, { discount: 5 }],
    [FEAST, 1, 50, 2],
    [MEDALS, 20, 60, 3],
    [TEA, 1, 20],
  ),
  // What the test kitchen cooks with comes every day.
  ...shelf(
    4,
    GUILD_COINS,
    [HERBS, 20, 0, 1, gift],
    [HERBS, 20, 20, 3],
    [HONEY, 5, 20, 2],
    [PEPPERED_TEA, 5, 40, 10],
    [ENCORE, 1, 60, 15],
    [COIN_ENVELOPE, 1, 30, 3],
    [MEDAL_ENVELOPE, 1, 60, 2],
    [MEDALS, 20, 60, 5, { discount: 8 }],
    [POLISH, 10, 40, 3],
    [CHILI_OIL, 50, 40, 5],
    [TREASURE_TICKET, 1, 60, 2],
    [BEST_RESUMES, 1, 600, 1, { limit: [ServerDay, 14] }],
  ),
  ...shelf(
    5,
    DUEL_COINS,
    [LUNCH, 1, 0, 1, gift],
    [CAMP_TICKET, 1, 40, 2],
    [RIDE_TICKET, 1, 40, 2],
    [CANOE, 5, 40, 12],
    [MOON, 1, 80, 20, { limit: [heroMaxStar, 5] }],
    [TOAST, 1, 30, 15],
    [CLOCK_FRAME, 1, 900, 1, { once: 1 }],
    [CLAIM_SLIP, 1, 60, 10],
    [GOLDEN_THREAD, 1, 120, 5, { limit: [Stage, 70135] }],
    [CHILI_OIL, 50, 40, 5, { discount: 8 }],
    [MEDALS, 20, 50, 10],
    [BEST_RESUMES, 1, 600, 1, { limit: [ServerDay, 14] }],
  ),
  ...shelf(
    6,
    DIAMONDS,
    [LUNCH, 1, 0, 1, gift],
    [FEAST, 1, 30, 2, { discount: 5 }],
    [FAIR_TICKET, 1, 30, 5, { discount: 5 }],
    [TREASURE_TICKET, 1, 40, 3, { discount: 8 }],
    [STAMPS, 10, 50, 2],
    [MEDALS, 50, 150, 3, { discount: 6 }],
    [RIDE_TICKET, 1, 35, 3, { discount: 7 }],
    [CHILI_OIL, 50, 60, 3],
    [POLISH, 10, 20_000, 3, { cost: [GOLD, 20_000] }],
    [TEA, 1, 10_000, 3, { cost: [GOLD, 10_000] }],
    [BUN, 1, 8000, 3, { cost: [GOLD, 8000] }],
    [PURSE, 3, 15, 5],
  ),
});
