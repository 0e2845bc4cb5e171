import { DIAMONDS, GUILD_COINS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Something to do in a day of the guilds' war. */
export interface UnionPvpAward {
  id: number;
  /** What is counted: 1 attacks, 2 attacks won, 3 spies sent, 4 points, 5 people who took part. */
  type1: number;
  /** 1 by the player, 2 by the whole guild. */
  type2: 1 | 2;
  /** How much of it. */
  param: number;
  des: string;
  award: Price[];
}

declare module "#content/tab" {
  interface Tables {
    unionPvpAward: Table<UnionPvpAward>;
  }
}

const rows: [type1: number, type2: 1 | 2, param: number, des: string, coins: number, diamonds?: number][] = [
  [1, 1, 1, "WAR_TASK_ATTACK", 20],
  [1, 1, 3, "WAR_TASK_ATTACKS", 40, 5],
  [2, 1, 1, "WAR_TASK_WIN", 20],
  [2, 1, 2, "WAR_TASK_WINS", 30, 5],
  [3, 1, 1, "WAR_TASK_SPY", 30],
  [4, 1, 60, "WAR_TASK_POINTS", 30, 5],
  [2, 2, 5, "WAR_TASK_GUILD_WINS", 20],
  [2, 2, 15, "WAR_TASK_GUILD_WINS", 40, 5],
  [3, 2, 5, "WAR_TASK_GUILD_SPIES", 20],
  [4, 2, 200, "WAR_TASK_GUILD_POINTS", 20],
  [4, 2, 500, "WAR_TASK_GUILD_POINTS", 40, 5],
  [5, 2, 5, "WAR_TASK_GUILD_PEOPLE", 20],
];

export default table<UnionPvpAward>(
  Object.fromEntries(
    rows.map(([type1, type2, param, des, coins, diamonds], i) => {
      const award: Price[] = [[GUILD_COINS, coins]];
      if (diamonds) award.push([DIAMONDS, diamonds]);
      return [i + 1, { id: i + 1, type1, type2, param, des, award }];
    }),
  ),
);
