import { each, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What is sold for money. Its number is what a purchase is told by; the offer itself says what it brings. */
export interface Product {
  id: number;
  /** In yuan, and as many vouchers. */
  rmb: number;
  productName: string;
  /** Its name at the platforms' shops. */
  productId_Android: string;
  /** Diamonds: as many more come with the first purchase. */
  gem?: number;
}

declare module "#content/tab" {
  interface Tables {
    recharge: Table<Product>;
  }
}

/** What offers name. */
export const PRODUCT = {
  monthPass: 7,
  foreverCard: 8,
  noVideos: 9,
  mineCard: 10,
  starter: 11,
  seasonPass: 12,
  funds: 13,
  parcels: 21,
  packs: 100,
} as const;

/** Ten a yuan. */
const diamonds = [6, 30, 68, 128, 328, 648];
const parcels = [6, 12, 30, 6, 30, 6, 12, 30, 6, 12];
/** By the pack's own number. */
export const packPrices: { [pack: number]: number } = {
  1: 6,
  3: 12,
  4: 30,
  5: 30,
  6: 30,
  7: 68,
  8: 18,
  9: 128,
  10: 68,
  11: 6,
  12: 12,
  13: 128,
  14: 30,
  16: 128,
  18: 30,
  19: 6,
  20: 12,
  22: 68,
  23: 30,
  25: 6,
  26: 12,
  27: 18,
  28: 30,
  29: 30,
  30: 68,
};
const offers: { [id: number]: readonly [rmb: number, name: string] } = {
  [PRODUCT.monthPass]: [30, "CARD_2"],
  [PRODUCT.foreverCard]: [98, "CARD_3"],
  [PRODUCT.noVideos]: [45, "CARD_5"],
  [PRODUCT.mineCard]: [18, "CARD_7"],
  [PRODUCT.starter]: [6, "首充礼包"],
  [PRODUCT.seasonPass]: [68, "赛季通行证"],
  // One after the other.
  [PRODUCT.funds]: [68, "西瓜基金"],
  [PRODUCT.funds + 1]: [98, "大西瓜基金"],
  // One for each parcel, in their order.
  ...Object.fromEntries(parcels.map((rmb, i) => [PRODUCT.parcels + i, [rmb, "惊喜包裹"] as const])),
  ...Object.fromEntries(
    Object.entries(packPrices).map(([pack, rmb]) => [PRODUCT.packs + Number(pack), [rmb, "便当包"] as const]),
  ),
};
const nameOf = (id: number): string => `popcorn.${id}`;

export default table<Product>(
  withId<Product>({
    ...each(1, diamonds.length, (id) => {
      const rmb = diamonds[id - 1]!;
      return { rmb, gem: 10 * rmb, productName: "钻石", productId_Android: nameOf(id) };
    }),
    ...Object.fromEntries(
      Object.entries(offers).map(([id, [rmb, productName]]) => [
        id,
        { rmb, productName, productId_Android: nameOf(Number(id)) },
      ]),
    ),
  }),
);
