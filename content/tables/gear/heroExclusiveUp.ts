import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { levels } from "#content/tables/gear/heroExclusive";
import type { Price } from "#content/tables/items/itemBuy";

/** Levels of a hero's own item; the key is hero x 100 + level. */
export interface ExclusiveLevel {
  /** Per mille. */
  atk: number;
  def: number;
  hp: number;
  sA: AttrValue[];
  /** Power: per mille, and as it stands. */
  bP: number;
  sP: number;
  /** Its skill, a skillBase row. */
  skill?: number;
  /** Stars and quality that players see. */
  star: number;
  qu: number;
  /** The next level, and the scraps that make up for what is missing; none at the last. */
  cost?: Price;
  debris?: number;
}

declare module "#content/tab" {
  interface Tables {
    heroExclusiveUp: Table<ExclusiveLevel>;
  }
}

export default table<ExclusiveLevel>(levels);
