import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A row of the mine: what lies in its columns, rows of minerMapLand, or 0 for nothing. */
export interface MinerMapRow {
  land1: number;
  land2: number;
  land3: number;
  land4: number;
  land5: number;
  land6: number;
}

declare module "#content/tab" {
  interface Tables {
    minerMapA: Table<MinerMapRow>;
  }
}

/**
 * s soil, r rock, a dot nothing. Large letters are the rich ones, in rock: t tubes, b bolts, d diamonds; g gold drills,
 * x a bomb, l a laser, e tea, f lunch, k a ticket. A number is the upper left corner of a room, whose other cells are free.
 */
const signs: { [sign: string]: number } = {
  ".": 0,
  s: 1001,
  r: 1101,
  t: 1011,
  T: 1012,
  b: 1013,
  B: 1014,
  d: 1015,
  D: 1016,
  g: 1017,
  x: 1018,
  l: 1019,
  e: 1020,
  f: 1021,
  k: 1022,
  1: 1201,
  2: 1202,
  3: 1203,
  4: 1301,
  5: 1302,
  6: 1303,
  7: 1401,
  8: 1402,
};
export const drawn = (map: string): { [row: number]: MinerMapRow } =>
  Object.fromEntries(
    map
      .trim()
      .split(/\s+/)
      .map((row, i) => [
        i,
        Object.fromEntries([...row].map((sign, column) => [`land${column + 1}`, signs[sign]!])) as never,
      ]),
  );

/** Read line by line, six rows in each. A way leads from the hole in the first one to where the first visit digs. */
export default table<MinerMapRow>(
  drawn(`
    ss.sss ts.srs rs..bs ssr.ss s...st d.rsss
    ssbsTs xsssrs rsssTs srs4.. ssr... sssTrs
    rsrdsr bbsrss sstsss sssrts sstsss 1.rsss
    ..srss ssrsBB rssrrb bsxsfr rBrrTs ssstrs
    bsstss ss5..s ss...s srsbss krsrss ssrrsb
    sssxbs bsssss sserss 7..... ...... srsrrd
    essssg Brssss sdrssr lssgss sbssre rsss2.
    sssr.. sssrbs sssrbs sssxss sstxss srssgr
    sssssb s6..rs s...ss sTbrrr srfsst tBssss
    sssssd sssssx rse3.t sss..r slrsst esssss
  `),
);
