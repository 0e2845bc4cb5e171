import { CUP_COINS, DIAMONDS, DUEL_COINS, GOLD, GUILD_COINS, NIGHT_COINS } from "#content/items";
import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** When a shop's shelves are filled again by themselves. */
export enum Restock {
  Never,
  Daily,
  Weekly,
  /** With each season of the arena. */
  Arena,
  /** When the championship of the week is decided. */
  Championship,
}

/** The shops, by MarketType. */
export interface ShopType {
  id: number;
  /** On its tab, on its sign, and what its keeper calls out. */
  name: string;
  title: string;
  hello: string;
  joke: string;
  /** A picture of tex/ui, and one of tex/hero. */
  icon: string;
  keeper: string;
  /** 1: it is no tab of the shop street, but opens where it stands. */
  type?: Flag;
  /** The feature that opens it, a row of systemOpen; locked, it shows from a stage of the main line on. */
  open: number;
  showNeed?: [kind: 1, stage: number];
  reType: Restock;
  /** How often a player can have it filled until then, and what that costs; the last price holds for all further ones. */
  reTime?: number;
  rePrice?: Price[];
  /** What is paid with: 1 a number, 3 with a way to more diamonds, 4 with a plus that explains it. */
  coin: [kind: 1 | 3 | 4, item: number][];
  /** Places whose goods are counted by the day. */
  noRe: number[];
  /** Minutes for which it stays open. */
  para?: number;
}

declare module "#content/tab" {
  interface Tables {
    shopType: Table<ShopType>;
  }
}

export default table<ShopType>(
  withId<ShopType>({
    // Each place has several things of which one stands there: another one every day, and after each restock.
    1: {
      name: "SHOP_TAB_1",
      title: "奶奶的杂货铺",
      hello: "SHOP_HELLO_1",
      joke: "SHOP_JOKE_1",
      icon: "icon/calendar",
      keeper: "granny",
      open: 171,
      reType: Restock.Daily,
      reTime: 2,
      rePrice: [
        [DIAMONDS, 20],
        [DIAMONDS, 50],
        [DIAMONDS, 80],
      ],
      coin: [
        [3, GOLD],
        [3, DIAMONDS],
      ],
      noRe: [1],
    },
    2: {
      name: "SHOP_TAB_2",
      title: "竞技售货机",
      hello: "SHOP_HELLO_2",
      joke: "SHOP_JOKE_2",
      icon: "icon/rank",
      keeper: "vending",
      open: 172,
      reType: Restock.Arena,
      coin: [
        [3, DIAMONDS],
        [4, CUP_COINS],
      ],
      noRe: [1, 2, 3],
    },
    3: {
      name: "SHOP_TAB_3",
      title: "奇遇商店",
      hello: "SHOP_HELLO_3",
      joke: "SHOP_JOKE_3",
      icon: "icon/travel",
      keeper: "raccoon",
      open: 173,
      reType: Restock.Daily,
      reTime: 3,
      rePrice: [
        [DIAMONDS, 0],
        [DIAMONDS, 50],
        [DIAMONDS, 100],
      ],
      coin: [
        [3, DIAMONDS],
        [4, NIGHT_COINS],
      ],
      noRe: [1],
    },
    4: {
      name: "SHOP_TAB_4",
      title: "商会小铺",
      hello: "SHOP_HELLO_4",
      joke: "SHOP_JOKE_4",
      icon: "icon/union",
      keeper: "singer",
      open: 186,
      reType: Restock.Weekly,
      coin: [
        [3, DIAMONDS],
        [4, GUILD_COINS],
      ],
      noRe: [1, 2, 3],
    },
    5: {
      name: "SHOP_TAB_5",
      title: "卷王商店",
      hello: "SHOP_HELLO_5",
      joke: "SHOP_JOKE_5",
      icon: "icon/fight",
      keeper: "clock",
      open: 174,
      reType: Restock.Championship,
      coin: [
        [3, DIAMONDS],
        [4, DUEL_COINS],
      ],
      noRe: [1, 2, 3],
    },
    // Met on the way through the night, and open for a while after that.
    6: {
      name: "SHOP_TAB_6",
      title: "网购商店",
      hello: "SHOP_HELLO_6",
      joke: "SHOP_JOKE_6",
      icon: "icon/shop",
      keeper: "pigeon",
      type: 1,
      open: 141,
      reType: Restock.Daily,
      coin: [
        [1, 1],
        [3, DIAMONDS],
      ],
      noRe: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
      para: 30,
    },
  }),
);
