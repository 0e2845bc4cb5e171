import { BEAR, FLOWERS, HOUSE, PLANE } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What can be given to streamers. */
export interface VtuberGift {
  id: number;
  item: number;
  /** What one of it is worth to them. */
  exp: number;
  /** How it comes: it rises and fades, it flies in, or it is carried in. */
  show: 1 | 2 | 3;
  qu: number;
  icon: string;
}

declare module "#content/tab" {
  interface Tables {
    vtuberGift: Table<VtuberGift>;
  }
}

export default table<VtuberGift>(
  withId<VtuberGift>({
    1: { item: FLOWERS, exp: 10, show: 1, qu: 2, icon: "flower" },
    2: { item: BEAR, exp: 60, show: 1, qu: 3, icon: "teddy" },
    3: { item: PLANE, exp: 300, show: 2, qu: 4, icon: "plane" },
    4: { item: HOUSE, exp: 2000, show: 3, qu: 5, icon: "house" },
  }),
);
