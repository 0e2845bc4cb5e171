import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Line-ups that friends of the house recommend. */
export interface LineUp {
  /** Who belongs to it. */
  zt?: [hero: number][];
  /** For whoever has them all, once. */
  reward: Price;
}

declare module "#content/tab" {
  interface Tables {
    zrtj: Table<LineUp>;
  }
}

export default table<LineUp>({
  1: { zt: [[105], [101], [106]], reward: [2, 100] },
  2: { zt: [[109], [103], [105]], reward: [2, 100] },
});
