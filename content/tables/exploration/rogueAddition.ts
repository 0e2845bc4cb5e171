import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Heroes who feel at home in a season. */
export interface SeasonHeroes {
  /** 1: between two days, the first being that on which the server opened; 2: between two moments of its clock. */
  type: 1 | 2;
  begin: number | string;
  finish: number | string;
  /** Those who gain much, those who gain a little. */
  hero: [much: number[], little: number[]];
  /** What each gains, in per mille of their power. */
  upbuff: [much: [attribute: number, value: number], little: [attribute: number, value: number]];
}

declare module "#content/tab" {
  interface Tables {
    rogueAddition: Table<SeasonHeroes>;
  }
}

/** Power itself, where an attribute is asked for. */
const POWER = 0;

export default table<SeasonHeroes>({
  1: {
    type: 1,
    begin: 1,
    finish: 3650,
    hero: [
      [102, 106],
      [103, 107, 110],
    ],
    upbuff: [
      [POWER, 200],
      [POWER, 100],
    ],
  },
});
