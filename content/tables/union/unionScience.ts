import { attr } from "#content/attr";
import { HERBS } from "#content/items";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A level of an ingredient that the test kitchen has for a job. Its id is the job, the ingredient and the level in three digits. */
export interface UnionScience {
  /** Its place around the jar, from 1. */
  order: number;
  lv: number;
  /** The recipe's level that it takes to go on from here. */
  sLv: number;
  /** All that it gives at this level. */
  attr: AttrValue;
  /** What this level costs. */
  cost: Price;
  /** Power for heroes of the job. */
  aB: number;
  name: string;
  /** Its picture below "tex/kitchen/". */
  icon: string;
}

declare module "#content/tab" {
  interface Tables {
    unionScience: Table<UnionScience>;
  }
}

const LEVELS = 30;
/** Levels of all five that make a recipe better. */
export const TIER = 5;
const ingredients: [name: string, icon: string, attribute: number, value: number][] = [
  ["脆劲", "carrot", attr.hp, 100],
  ["臭味", "garlic", attr.def, 1],
  ["酸爽", "lemon", attr.crit, 2],
  ["辣味", "pepper", attr.atk, 8],
  ["弹性", "mushroom", attr.dodge, 2],
];

export default table<UnionScience>(
  Object.fromEntries(
    [1, 2, 3, 4].flatMap((job) =>
      ingredients.flatMap(([name, icon, attribute, value], i) =>
        Array.from({ length: LEVELS }, (_, last): [number, UnionScience] => {
          const lv = last + 1;
          return [
            10_000 * job + 1000 * (i + 1) + lv,
            {
              order: i + 1,
              lv,
              sLv: Math.floor(lv / TIER),
              attr: [attribute, value * lv],
              cost: [HERBS, 2 + 2 * lv],
              aB: 8 * lv,
              name,
              icon,
            },
          ];
        }),
      ),
    ),
  ),
);
