import {
  COIN_ENVELOPE,
  DIAMOND_ENVELOPE,
  DIAMONDS,
  GUILD_COINS,
  GUILD_ENVELOPE,
  LUNCH,
  MEDALS,
  POLISH,
} from "#content/items";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What can be in a box after the guilds' war. */
export interface UnionPvpResult {
  /** 1 in those of the winners, 2 in the others'. */
  side: 1 | 2;
  item: number;
  num: number;
  /** Everybody wants this one. */
  spe?: Flag;
  /** How many of a hundred boxes hold it. */
  weight: number;
}

declare module "#content/tab" {
  interface Tables {
    unionPvpResult: Table<UnionPvpResult>;
  }
}

const prize = (side: 1 | 2, item: number, num: number, weight: number, spe?: Flag): UnionPvpResult => ({
  side,
  item,
  num,
  weight,
  spe,
});

export default table<UnionPvpResult>({
  1: prize(1, GUILD_COINS, 80, 25),
  2: prize(1, GUILD_COINS, 120, 15),
  3: prize(1, MEDALS, 60, 15),
  4: prize(1, LUNCH, 1, 12),
  5: prize(1, POLISH, 2, 10),
  6: prize(1, COIN_ENVELOPE, 1, 8),
  7: prize(1, DIAMONDS, 20, 8),
  8: prize(1, DIAMONDS, 50, 2, 1),
  9: prize(2, GUILD_COINS, 50, 32),
  10: prize(2, GUILD_COINS, 80, 15),
  11: prize(2, MEDALS, 40, 15),
  12: prize(2, LUNCH, 1, 10),
  13: prize(2, POLISH, 1, 10),
  14: prize(2, COIN_ENVELOPE, 1, 5),
  15: prize(2, DIAMONDS, 10, 8),
  16: prize(2, DIAMONDS, 30, 2, 1),
  // For all of them.
  17: prize(1, GUILD_ENVELOPE, 1, 4),
  18: prize(1, DIAMOND_ENVELOPE, 1, 1, 1),
  19: prize(2, GUILD_ENVELOPE, 1, 3),
});
