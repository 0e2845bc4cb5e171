import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Streamers. */
export interface Vtuber {
  name: string;
  qu: number;
  /** Their breakthroughs in order, rows of vtuberBreak. */
  bre: number[];
}

declare module "#content/tab" {
  interface Tables {
    vtuber: Table<Vtuber>;
  }
}

export default table<Vtuber>({
  1: { name: "吃播小满", qu: 3, bre: [1, 2, 3] },
  2: { name: "深夜电台老周", qu: 4, bre: [1, 2, 3] },
  3: { name: "砍价女王", qu: 5, bre: [1, 2, 3] },
});
