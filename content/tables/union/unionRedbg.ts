import {
  COIN_ENVELOPE,
  DIAMOND_ENVELOPE,
  DIAMONDS,
  GOLD,
  GUILD_COINS,
  GUILD_ENVELOPE,
  MEDAL_ENVELOPE,
  MEDALS,
} from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A red envelope for the whole union: who sends it needs the item. */
export interface UnionRedbg {
  item: number;
  /** Shares that it is torn into. */
  num: number;
  /** What is in it for all together. */
  award: Price;
  /** What is written on it. */
  des: string;
}

declare module "#content/tab" {
  interface Tables {
    unionRedbg: Table<UnionRedbg>;
  }
}

export default table<UnionRedbg>({
  1: { item: COIN_ENVELOPE, num: 5, award: [GOLD, 1000], des: "今天我请客" },
  2: { item: GUILD_ENVELOPE, num: 6, award: [GUILD_COINS, 60], des: "大家辛苦了" },
  3: { item: MEDAL_ENVELOPE, num: 8, award: [MEDALS, 40], des: "人人有份" },
  4: { item: DIAMOND_ENVELOPE, num: 10, award: [DIAMONDS, 200], des: "发财啦！" },
});
