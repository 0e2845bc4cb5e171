import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Breakthroughs of streamers, in per mille. */
export interface VtuberBreak {
  /** 1 raises all that the streamer gives by the first parameter, in per mille. */
  type: number;
  para: number[];
  attack: number;
  hp: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberBreak: Table<VtuberBreak>;
  }
}

export default table<VtuberBreak>({
  1: { type: 1, para: [50], attack: 10, hp: 10 },
  2: { type: 2, para: [], attack: 20, hp: 20 },
  3: { type: 1, para: [100], attack: 30, hp: 30 },
});
