/*
 * Builds the daily duel goals from two short helpers, one for duels fought and one for duels won,
 * then lets withId complete the rows before they become a table.
 */
import { DIAMONDS, DUEL_COINS, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** For the duels of a day. */
export interface DuelDayReward {
  id: number;
  /** Fought (1) or won (2). */
  type: 1 | 2;
  num: number;
  /**
   * Exactly one price, unlike the open list in arenaDayReward.
   */
  reward: [Price];
  des: string;
}

declare module "#content/tab" {
  interface Tables {
    rollArenaDayReward: Table<DuelDayReward>;
  }
}

type Row = Omit<DuelDayReward, "id">;
/**
 * The rest parameter gathers item and amount into one price: fought(3, DUEL_COINS, 40) gives num 3
 * and reward [[DUEL_COINS, 40]].
 */
const fought = (num: number, ...prize: Price): Row => ({ type: 1, num, reward: [prize], des: "ROLL_ARENA_DAY_1" });
const won = (num: number, ...prize: Price): Row => ({ type: 2, num, reward: [prize], des: "ROLL_ARENA_DAY_2" });

export default table<DuelDayReward>(
  withId<DuelDayReward>({
    1: fought(1, DUEL_COINS, 20),
    2: won(1, DIAMONDS, 20),
    3: fought(3, DUEL_COINS, 40),
    4: won(3, DIAMONDS, 40),
    5: fought(5, TREASURE_TICKET, 1),
    6: won(5, DUEL_COINS, 80),
  }),
);
