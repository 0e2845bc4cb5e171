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
export const PRODUCT = { monthPass: 7, foreverCard: 8, noVideos: 9 } as const;

/** Ten a yuan. */
const diamonds = [6, 30, 68, 128, 328, 648];
const offers: { [id: number]: readonly [rmb: number, name: string] } = {
  [PRODUCT.monthPass]: [30, "CARD_2"],
  [PRODUCT.foreverCard]: [98, "CARD_3"],
  [PRODUCT.noVideos]: [45, "CARD_5"],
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
