/*
 * Builds the bargains of 14 days, two for each day: one open to everybody and one tied to a VIP
 * level. The list of days holds only goods and diamonds; a pair's place in it gives the day, the
 * ids and the VIP level, while the limits follow from whether a level is asked for.
 */
import {
  BUN,
  DIAMONDS,
  FAIR_TICKET,
  LIVE_CARD,
  MEDALS,
  PARTY_TICKET,
  RIDE_TICKET,
  TOWER_TICKET,
  TREASURE_TICKET,
  VAULT_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A bargain of one of the server's first days. */
export interface Bargain {
  id: number;
  day: number;
  /** 0: for everybody. */
  vipLimit: number;
  goods: Price;
  price2: Price;
  /** For each player, and for all together. */
  perNum: number;
  totalNum: number;
}

declare module "#content/tab" {
  interface Tables {
    dailyDiscount: Table<Bargain>;
  }
}

/**
 * The diamonds pay for the whole lot and are never multiplied by the count.
 */
type Deal = readonly [item: number, count: number, diamonds: number];
/** Half off for everybody, and more for important customers. */
const days: readonly (readonly [all: Deal, vip: Deal])[] = [
  [
    [FAIR_TICKET, 4, 120],
    [TREASURE_TICKET, 8, 160],
  ],
  [
    [MEDALS, 60, 150],
    [FAIR_TICKET, 10, 240],
  ],
  [
    [RIDE_TICKET, 4, 100],
    [MEDALS, 200, 400],
  ],
  [
    [TREASURE_TICKET, 4, 100],
    [RIDE_TICKET, 8, 160],
  ],
  [
    [TOWER_TICKET, 8, 80],
    [FAIR_TICKET, 10, 240],
  ],
  [
    [FAIR_TICKET, 5, 150],
    [LIVE_CARD, 6, 120],
  ],
  [
    [VAULT_TICKET, 6, 90],
    [TREASURE_TICKET, 12, 240],
  ],
  [
    [MEDALS, 80, 200],
    [PARTY_TICKET, 10, 120],
  ],
  [
    [BUN, 10, 100],
    [FAIR_TICKET, 12, 288],
  ],
  [
    [TREASURE_TICKET, 5, 125],
    [MEDALS, 250, 500],
  ],
  [
    [PARTY_TICKET, 6, 90],
    [RIDE_TICKET, 10, 200],
  ],
  [
    [FAIR_TICKET, 6, 180],
    [VAULT_TICKET, 12, 144],
  ],
  [
    [RIDE_TICKET, 6, 150],
    [TREASURE_TICKET, 15, 300],
  ],
  [
    [MEDALS, 120, 300],
    [FAIR_TICKET, 20, 480],
  ],
];
/** The levels take turns. */
const LEVELS = [1, 2, 3];

/**
 * A vipLimit of 0 also picks the limits: 1 for each player and 200 in all, against 2 and 60 for
 * any other level.
 */
const bargain = (day: number, [item, count, diamonds]: Deal, vipLimit: number): Omit<Bargain, "id"> => ({
  day,
  vipLimit,
  goods: [item, count],
  price2: [DIAMONDS, diamonds],
  perNum: vipLimit ? 2 : 1,
  totalNum: vipLimit ? 60 : 200,
});

/**
 * Odd ids are for everybody, even ones for VIPs. The fifth pair (i = 4) becomes ids 9 and 10 on
 * day 5, with level LEVELS[4 % 3] = 2. A pair put in between would renumber all later ones.
 */
export default table<Bargain>(
  withId<Bargain>(
    Object.fromEntries(
      days.flatMap(([all, vip], i) => [
        [2 * i + 1, bargain(i + 1, all, 0)],
        [2 * i + 2, bargain(i + 1, vip, LEVELS[i % LEVELS.length]!)],
      ]),
    ),
  ),
);
