import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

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
}

declare module "#content/tab" {
  interface Tables {
    heroExclusiveUp: Table<ExclusiveLevel>;
  }
}

const levels = 10;
/** The skill of each hero's own item. */
const skills: { [hero: number]: number } = {
  101: 2101,
  102: 2102,
  103: 2103,
  104: 2104,
  105: 2105,
  106: 2106,
  107: 2107,
  108: 2108,
  109: 2109,
};

export default table<ExclusiveLevel>(
  Object.fromEntries(
    Object.entries(skills).flatMap(([hero, skill]) =>
      Array.from({ length: levels + 1 }, (_, level): [number, ExclusiveLevel] => [
        +hero * 100 + level,
        {
          atk: 20 + 8 * level,
          def: 20 + 8 * level,
          hp: 20 + 8 * level,
          sA: [[attr.damage, 4 * level]],
          bP: 20 + 8 * level,
          sP: 50 * level,
          skill,
        },
      ]),
    ),
  ),
);
