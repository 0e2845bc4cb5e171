import { DUEL_LETTER, GUILD_COINS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { diamonds, type Price } from "#content/tables/items/itemBuy";

/** What can be done only so often a day. */
export interface ReflashBuy {
  /** Free uses a day, and how many more can be bought. */
  time_free: number;
  time: number;
  /** Price of the first purchase of the day, the second …; the last holds for all further ones. */
  cost: Price[];
  /** The advertisement that gives one more use. */
  ggsd?: number;
  /** The item that a use stands for. */
  itemF?: number;
}

declare module "#content/tab" {
  interface Tables {
    reflashBuy: Table<ReflashBuy>;
  }
}

const coins = (...prices: number[]): Price[] => prices.map((n) => [GUILD_COINS, n]);

export default table<ReflashBuy>({
  // Quick work, speed-ups, other rivals in the street's cup and in the city's, touches for gold.
  1: { time_free: 1, time: 5, cost: diamonds(30, 50, 80, 100) },
  2: { time_free: 2, time: 10, cost: diamonds(10, 10, 20) },
  3: { time_free: 1, time: 50, cost: diamonds(10, 20, 30) },
  4: { time_free: 1, time: 50, cost: diamonds(10, 20, 30) },
  6: { time_free: 1, time: 10, cost: diamonds(10, 20, 30, 50), ggsd: 13 },
  // Union boss, union war scouts, fights in the city's cup, duels.
  7: { time_free: 2, time: 2, cost: diamonds(50) },
  8: { time_free: 3, time: 3, cost: coins(20, 40, 60) },
  9: { time_free: 5, time: 5, cost: diamonds(30, 50), itemF: DUEL_LETTER },
  10: { time_free: 5, time: 5, cost: diamonds(30, 50, 80) },
  // Gold dungeon and performance dungeon.
  500: { time_free: 2, time: 3, cost: diamonds(30, 50, 80), ggsd: 14 },
  501: { time_free: 2, time: 3, cost: diamonds(30, 50, 80), ggsd: 15 },
});
