import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of a show: what those on air bring together. The first is within reach of anybody alone. */
export interface VtuberLive {
  exp: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberLive: Table<VtuberLive>;
  }
}

const levels = [20, 60, 120, 200, 300, 420, 560, 740, 950, 1200];

export default table<VtuberLive>(Object.fromEntries(levels.map((exp, i) => [i + 1, { exp }])));
