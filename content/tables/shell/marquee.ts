import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a value of a notice is the number of. */
export enum Named {
  Player = 1,
  Hero = 2,
  Item = 3,
  Union = 4,
  Treasure = 5,
}

/** News that runs over the screen. */
export interface Marquee {
  /** The text: "{0}" is the name of the first value, "{1}" of the second. */
  cotent: string;
  /** Higher ones run first. */
  priority: number;
  /** Of each value. */
  type: Named[];
}

declare module "#content/tab" {
  interface Tables {
    marquee: Table<Marquee>;
  }
}

export default table<Marquee>({
  1: {
    cotent: "新伙计上岗：<color=%4>{1}</color>，店长是<color=%4>{0}</color>。全街都来围观了！",
    priority: 1,
    type: [Named.Player, Named.Hero],
  },
});
