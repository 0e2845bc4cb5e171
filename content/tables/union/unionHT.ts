/*
 * Builds the table of daily helping tasks, from 1 help up to 10, with title and reward both put
 * together from the count and the extras.
 */
import { DIAMONDS, GUILD_COINS, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A day's task for whoever helps others in the union. */
export interface UnionHT {
  title: string;
  /** Helps that it takes. */
  progressM: number;
  reward: Price[];
}

declare module "#content/tab" {
  interface Tables {
    unionHT: Table<UnionHT>;
  }
}

/**
 * Coins come first in every reward, extras after them: helps(4, [TEA, 1]) gives [[GUILD_COINS, 5],
 * [TEA, 1]], helps(1) the coins alone.
 */
const helps = (progressM: number, ...reward: Price[]): UnionHT => ({
  title: `帮忙${progressM}次`,
  progressM,
  reward: [[GUILD_COINS, 5], ...reward],
});

export default table<UnionHT>({
  1: helps(1),
  2: helps(2),
  3: helps(4, [TEA, 1]),
  4: helps(6),
  5: helps(8),
  6: helps(10, [DIAMONDS, 10]),
});
