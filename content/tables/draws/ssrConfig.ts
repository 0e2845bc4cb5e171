import { CAMP_TICKET, FAIR_TICKET, LUNCH, MEDALS, PURSE, RIDE_TICKET, TEA, TREASURE_TICKET } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a star's draws cost and bring, by theme. */
export interface StarPool {
  /** Tickets for one draw and for ten. */
  price: [one: number, ten: number];
  /** Diamonds for one ticket and for ten, and how many of them can be bought. */
  exchangePrice: [one: number, ten: number];
  exchangeLimit: number;
  /** Points that a draw brings toward the boxes. */
  score: number;
  /** By group, in percent: a whole thing, and pieces of one. The star is the first group. */
  showP: [group: number, whole: number, pieces: number][];
  showT: number[][];
}

declare module "#content/tab" {
  interface Tables {
    ssrConfig: Table<StarPool>;
  }
}

/** Tickets for everything else; and what every shop can use: meals, tea, medals. */
const tickets = [FAIR_TICKET, CAMP_TICKET, TREASURE_TICKET, RIDE_TICKET];
const daily = [LUNCH, TEA, MEDALS, PURSE];

export default table<StarPool>({
  1: {
    price: [1, 10],
    exchangePrice: [60, 540],
    exchangeLimit: 50,
    score: 10,
    showP: [
      [1, 2, 28],
      [2, 20, 0],
      [3, 50, 0],
    ],
    showT: [[112], tickets, daily],
  },
});
