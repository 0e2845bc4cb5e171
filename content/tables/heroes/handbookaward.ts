import { DIAMONDS } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { skinAwards } from "#content/tables/heroes/skin";

/** Awards of the handbook, taken one after the other. Ratios are per mille; those of the last one taken count. */
export interface HandbookAward {
  /** The handbook's level that brings it. */
  level: number;
  atkprop: number;
  hpprop: number;
  /** Power. */
  zhanli: number;
  award: [item: number, count: number][];
}

declare module "#content/tab" {
  interface Tables {
    handbookaward: Table<HandbookAward>;
  }
}

export const awards = 30;
export const levelsPerAward = 2.5;
const chest = 11002;

export default table<HandbookAward>(
  each(1, awards, (id) => ({
    level: Math.floor(levelsPerAward * id),
    atkprop: 5 * id,
    hpprop: 5 * id,
    zhanli: 5 * id,
    award: [
      [DIAMONDS, 20 + 10 * id],
      [chest, Math.ceil(id / 5)],
      ...(skinAwards[id] ? [[skinAwards[id], 1] as [number, number]] : []),
    ],
  })),
);
