import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the shop's people say in a bubble. */
export interface Talk {
  /** Who speaks: a picture below "tex/". */
  image: string;
  /** Key of the text. */
  cn: string;
  /** Seconds until the bubble goes by itself; without them it stays. */
  time1?: number;
}

declare module "#content/tab" {
  interface Tables {
    talk: Table<Talk>;
  }
}

export default table<Talk>({
  1: { image: "hero/courier", cn: "TALK_1", time1: 6 },
  2: { image: "hero/granny", cn: "TALK_2", time1: 6 },
});
