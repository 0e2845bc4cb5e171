/*
 * Turns a list of rewards into rows by show level, with key and level both taken from the
 * position.
 */
import { BEAR, FLOWERS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a show brings, by its level. */
export interface VtuberLiveAward {
  level: number;
  award: Price[];
}

declare module "#content/tab" {
  interface Tables {
    vtuberLiveAward: Table<VtuberLiveAward>;
  }
}

/**
 * Order matters: the fifth entry, one BEAR, becomes row 5. A level added to vtuberLive has no row
 * here until an entry follows.
 */
const awards: Price[][] = [
  [[FLOWERS, 1]],
  [[FLOWERS, 2]],
  [[FLOWERS, 3]],
  [[FLOWERS, 4]],
  [[BEAR, 1]],
  [
    [BEAR, 1],
    [FLOWERS, 2],
  ],
  [
    [BEAR, 1],
    [FLOWERS, 4],
  ],
  [[BEAR, 2]],
  [
    [BEAR, 2],
    [FLOWERS, 3],
  ],
  [[BEAR, 3]],
];

export default table<VtuberLiveAward>(Object.fromEntries(awards.map((award, i) => [i + 1, { level: i + 1, award }])));
