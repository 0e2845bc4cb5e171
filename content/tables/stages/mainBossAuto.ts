import { GOLDEN_THREAD, MEDALS, SLIP_SCRAPS, THREAD_SCRAPS } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Tips that beaten bosses drop into the jar, one kind at a time. */
export interface Tip {
  item: number;
  num: number;
  /** Minutes for one. */
  time: number;
}

declare module "#content/tab" {
  interface Tables {
    mainBossAuto: Table<Tip>;
  }
}

export default table<Tip>({
  1: { item: MEDALS, num: 3, time: 60 },
  // What the heroes' own items need.
  2: { item: SLIP_SCRAPS, num: 3, time: 60 },
  3: { item: THREAD_SCRAPS, num: 1, time: 60 },
  4: { item: GOLDEN_THREAD, num: 1, time: 360 },
});
