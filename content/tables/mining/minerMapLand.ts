import { pictureOf } from "#content/itemPicture";
import { BOLTS, BOMB, DIAMONDS, FAIR_TICKET, GOLD_DRILL, LASER, LUNCH, TEA, TEST_TUBES } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a cell of the mine is made of, or the room whose upper left corner it is. */
export interface MinerMapLand {
  /** 1 soil, 2 rock; 3, 4 and 5 rooms of two, three and six columns. */
  type: 1 | 2 | 3 | 4 | 5;
  /** Hits of a drill until it is free. */
  digTime: number;
  /** What lies in it, and its picture. */
  award?: Price;
  awardPic?: string;
  /**
   * How that reaches the player: 1 a number rises, 2 a burst flies to where it is counted, 3 it is shown by itself,
   * 4 it flies to the tool.
   */
  flyRule: 1 | 2 | 3 | 4;
  flyPic?: string;
  /** Who waits in a room, rows of minerMapEvent, and in which of its columns, from 1. */
  event?: number[];
  eventSite?: number[];
}

declare module "#content/tab" {
  interface Tables {
    minerMapLand: Table<MinerMapLand>;
  }
}

/** In soil it takes one hit, in rock three. */
const [SOIL, ROCK] = [1, 2] as const;
const hits = { [SOIL]: 1, [ROCK]: 3 };
const find = (type: 1 | 2, award: Price, flyRule: MinerMapLand["flyRule"]): MinerMapLand => ({
  type,
  digTime: hits[type],
  award,
  awardPic: pictureOf(award[0]),
  flyRule,
  flyPic: pictureOf(award[0]),
});
const room = (type: 3 | 4 | 5, ...guests: [event: number, column: number][]): MinerMapLand => ({
  type,
  digTime: 0,
  flyRule: 1,
  event: guests.map(([event]) => event),
  eventSite: guests.map(([, column]) => column),
});

export default table<MinerMapLand>({
  // What a gold drill looks like when the mine card finds one there.
  1001: { type: SOIL, digTime: hits[SOIL], flyRule: 4, flyPic: pictureOf(GOLD_DRILL) },
  1101: { type: ROCK, digTime: hits[ROCK], flyRule: 4 },

  1011: find(SOIL, [TEST_TUBES, 2], 2),
  1012: find(ROCK, [TEST_TUBES, 6], 2),
  1013: find(SOIL, [BOLTS, 2], 2),
  1014: find(ROCK, [BOLTS, 6], 2),
  1015: find(SOIL, [DIAMONDS, 2], 2),
  1016: find(ROCK, [DIAMONDS, 5], 2),
  1017: find(SOIL, [GOLD_DRILL, 2], 4),
  1018: find(SOIL, [BOMB, 1], 4),
  1019: find(SOIL, [LASER, 1], 4),
  1020: find(SOIL, [TEA, 1], 1),
  1021: find(SOIL, [LUNCH, 1], 1),
  1022: find(ROCK, [FAIR_TICKET, 1], 3),

  1201: room(3, [1, 1]),
  1202: room(3, [2, 2]),
  1203: room(3, [3, 1]),
  1301: room(4, [4, 1], [5, 3]),
  1302: room(4, [6, 1], [7, 3]),
  1303: room(4, [8, 2]),
  1401: room(5, [9, 1], [10, 3], [11, 4], [12, 6]),
  1402: room(5, [13, 2], [14, 4], [15, 6]),
});
