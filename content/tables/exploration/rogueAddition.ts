import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { DAYS, SEASONS } from "#content/tables/exploration/rogueSeason";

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
/** Everybody has a season, and each time somebody is there whom new players have, too. */
const favourites: SeasonHeroes["hero"][] = [
  [
    [102, 106],
    [103, 107, 110],
  ],
  [
    [101, 108],
    [104, 109, 112],
  ],
  [
    [105, 111],
    [101, 106, 107],
  ],
  [
    [103, 112],
    [102, 108, 109],
  ],
];

export default table<SeasonHeroes>(
  each(1, SEASONS, (n) => ({
    type: 1,
    begin: DAYS * (n - 1) + 1,
    finish: DAYS * n,
    hero: favourites[(n - 1) % favourites.length]!,
    upbuff: [
      [POWER, 200],
      [POWER, 100],
    ],
  })),
);
