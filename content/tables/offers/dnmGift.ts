import {
  BEST_RESUMES,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  MEDALS,
  PURSE,
  RESUMES,
  RIDE_TICKET,
  STAR_TICKET,
  TOWER_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { PRODUCT } from "#content/tables/offers/recharge";

/** Great moments of a player: a new league, a first hero of the best, a street that is quiet again, a tower's next block. */
export type Moment = "league" | "hero" | "street" | "tower";

/** A parcel that comes after such a moment, and can be bought for a while. */
export interface MomentGift {
  id: number;
  moment: Moment;
  /** Minutes that it stays. */
  showT: number;
  /** Of those that stay for long, the highest comes first. */
  order: number;
  recharge: number;
  /** What is in it; or, from 2 on, of what one thing can be chosen. */
  giftType: 1 | 2;
  gift: Price[];
  giftN?: Price[];
  /** Why it has come, and what Pip says. */
  name1: string;
  bubble?: string;
  /** Items whose counts are written out. */
  wholeN?: number[];
}

declare module "#content/tab" {
  interface Tables {
    dnmGift: Table<MomentGift>;
  }
}

const DAY = 24 * 60;
const because: { [moment in Moment]: string } = {
  league: "PARCEL_LEAGUE",
  hero: "PARCEL_HERO",
  street: "PARCEL_STREET",
  tower: "PARCEL_TOWER",
};
const parcel = (n: number, moment: Moment, ...gift: Price[]): Omit<MomentGift, "id"> => ({
  moment,
  showT: DAY,
  order: n,
  recharge: PRODUCT.parcels + n - 1,
  giftType: 1,
  gift,
  name1: because[moment],
  bubble: "PARCEL_CAT",
});
/** One of these. */
const choice = (n: number, moment: Moment, ...giftN: Price[]): Omit<MomentGift, "id"> => ({
  ...parcel(n, moment),
  giftType: 2,
  giftN,
});

export default table<MomentGift>(
  withId<MomentGift>({
    1: parcel(1, "league", [DIAMONDS, 60], [FAIR_TICKET, 3], [MEDALS, 30], [PURSE, 10]),
    2: parcel(2, "league", [DIAMONDS, 120], [FAIR_TICKET, 5], [MEDALS, 60], [FEAST, 2]),
    3: choice(3, "league", [FAIR_TICKET, 12], [TREASURE_TICKET, 14], [RIDE_TICKET, 14]),
    4: parcel(4, "hero", [DIAMONDS, 60], [MEDALS, 60], [RESUMES, 2], [FEAST, 1]),
    5: choice(5, "hero", [BEST_RESUMES, 3], [MEDALS, 180], [FAIR_TICKET, 15]),
    6: parcel(6, "street", [DIAMONDS, 60], [FAIR_TICKET, 2], [FEAST, 2], [PURSE, 10]),
    7: parcel(7, "street", [DIAMONDS, 120], [TREASURE_TICKET, 4], [MEDALS, 60], [FEAST, 3]),
    8: parcel(8, "street", [DIAMONDS, 300], [STAR_TICKET, 3], [MEDALS, 100], [FEAST, 4]),
    9: parcel(9, "tower", [DIAMONDS, 60], [TOWER_TICKET, 5], [MEDALS, 30], [TREASURE_TICKET, 2]),
    10: parcel(10, "tower", [DIAMONDS, 120], [TOWER_TICKET, 8], [MEDALS, 60], [RIDE_TICKET, 4]),
  }),
);
