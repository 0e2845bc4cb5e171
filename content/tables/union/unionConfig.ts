import { COIN_ENVELOPE, DIAMONDS, GUILD_COINS, LUNCH, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A level of the union. */
export interface UnionConfig {
  /** Members, vice leaders and directors at most. */
  numA: number;
  numF: number;
  numZ: number;
  /** The fund that it took to reach this level; it starts at 0 after each. */
  exp: number;
  /** What members have to donate in a day for each of the five boxes. */
  section: number[];
  /** What is in each box. */
  sectionAward1: Price[][];
  /** As much as a day asks for. */
  expMax: number;
  /** So many stand around the pot in the village. */
  scenesPeople: number;
}

declare module "#content/tab" {
  interface Tables {
    unionConfig: Table<UnionConfig>;
  }
}

/** A member gives 100 a day without diamonds: five fill the third box, ten the last. */
const section = [100, 300, 500, 750, 1000];
const sectionAward1: Price[][] = [
  [[GUILD_COINS, 10]],
  [
    [GUILD_COINS, 10],
    [TEA, 1],
  ],
  [
    [GUILD_COINS, 20],
    [DIAMONDS, 5],
  ],
  [
    [GUILD_COINS, 20],
    [LUNCH, 1],
  ],
  [
    [GUILD_COINS, 30],
    [COIN_ENVELOPE, 1],
  ],
];
const row = (numA: number, numF: number, numZ: number, exp: number): UnionConfig => ({
  numA,
  numF,
  numZ,
  exp,
  section,
  sectionAward1,
  expMax: section.at(-1)!,
  scenesPeople: 5,
});

export default table<UnionConfig>({
  1: row(15, 1, 2, 0),
  2: row(16, 1, 2, 2000),
  3: row(18, 1, 3, 5000),
  4: row(20, 1, 3, 10_000),
  5: row(22, 2, 3, 16_000),
  6: row(24, 2, 4, 24_000),
  7: row(26, 2, 4, 34_000),
  8: row(27, 2, 4, 46_000),
  9: row(28, 2, 5, 60_000),
  10: row(30, 2, 5, 80_000),
});
