import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Line-ups that friends of the house recommend. */
export interface LineUp {
  /** Who belongs to it. */
  zt?: [hero: number][];
}

declare module "#content/tab" {
  interface Tables {
    zrtj: Table<LineUp>;
  }
}

export default table<LineUp>({
  1: { zt: [[105], [101], [106]] },
  2: { zt: [[109], [103], [105]] },
});
