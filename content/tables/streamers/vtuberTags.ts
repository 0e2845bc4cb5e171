import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a streamer is. Three a day are what everybody talks about. */
export interface VtuberTags {
  name: string;
  /** Its color, 1 to 3: purple, yellow, red. */
  qu: 1 | 2 | 3;
  /** What it adds to a show while it is talked about, per mille. */
  exp: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberTags: Table<VtuberTags>;
  }
}

/** By name, for other tables. */
export const topic = {
  hungry: 1,
  loud: 2,
  kind: 3,
  sleepy: 4,
  quiet: 5,
  thrifty: 6,
  clever: 7,
  sweet: 8,
  hot: 9,
  sporty: 10,
};

export default table<VtuberTags>({
  1: { name: "贪吃", qu: 3, exp: 200 },
  2: { name: "嗓门大", qu: 2, exp: 150 },
  3: { name: "热心", qu: 1, exp: 100 },
  4: { name: "爱犯困", qu: 1, exp: 150 },
  5: { name: "小声", qu: 1, exp: 200 },
  6: { name: "会过日子", qu: 2, exp: 200 },
  7: { name: "机灵", qu: 2, exp: 100 },
  8: { name: "甜", qu: 1, exp: 200 },
  9: { name: "火辣", qu: 3, exp: 200 },
  10: { name: "爱运动", qu: 3, exp: 150 },
});
