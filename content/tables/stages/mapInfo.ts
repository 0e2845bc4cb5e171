import type { Table } from "#content/tab";
import { table } from "#content/table";
import { driftingOn } from "#content/tables/stages/scD";

/** Where stages take place. */
export interface MapInfo {
  /** Ground: "tex/bg/<sc>/…". Those up to 100 scroll, the others are one still picture. */
  sc: number;
  /** What drifts by, rows of scD. */
  scD?: number[];
}

declare module "#content/tab" {
  interface Tables {
    mapInfo: Table<MapInfo>;
  }
}

const everywhere = [1, 2, 3, 102, 103, 108, 109, 110, 121, 123, 202, 204, 207, 221];
const field = (sc: number): MapInfo => ({ sc, scD: driftingOn(sc) });

export default table<MapInfo>({
  // The main line's places, in their order: the ground, six shops, and what else stands there.
  1: { sc: 1, scD: [...everywhere, 11, 22, 33, 44, 51, 63, 4, 101, 105, 106, 122, 203, 205, 222] },
  2: { sc: 1, scD: [...everywhere, 12, 23, 31, 43, 54, 62, 5, 104, 106, 107, 124, 201, 206, 223, 224] },
  3: { sc: 3, scD: [...everywhere, 13, 21, 34, 42, 53, 61, 4, 101, 104, 107, 122, 203, 205, 222, 224] },
  4: { sc: 1, scD: [...everywhere, 14, 22, 33, 41, 53, 62, 5, 104, 105, 124, 201, 205, 206, 223] },
  5: { sc: 2, scD: [...everywhere, 13, 24, 32, 44, 52, 61, 4, 101, 105, 107, 122, 203, 206, 222] },
  6: { sc: 3, scD: [...everywhere, 12, 24, 31, 43, 51, 64, 5, 101, 104, 106, 124, 201, 205, 223, 224] },
  7: { sc: 1, scD: [...everywhere, 11, 23, 34, 42, 54, 61, 4, 104, 106, 107, 122, 203, 206, 222] },
  8: { sc: 2, scD: [...everywhere, 14, 21, 32, 43, 51, 63, 5, 101, 105, 107, 124, 201, 205, 224] },
  9: { sc: 3, scD: [...everywhere, 13, 22, 31, 44, 52, 64, 4, 101, 104, 106, 122, 203, 205, 223, 224] },
  10: { sc: 1, scD: [...everywhere, 12, 24, 33, 41, 53, 62, 5, 105, 106, 124, 201, 206, 222, 223] },

  // From 101 on those of whole modes, by the number of BattleMode. Spar and hired teams borrow the arena.
  102: field(13),
  103: field(11),
  104: { sc: 101 },
  105: { sc: 102 },
  106: field(13),
  107: field(13),
  108: field(17),
  109: field(12),
  110: { sc: 103 },
  111: field(16),
  112: field(14),
  113: field(15),
  116: { sc: 102 },
  117: field(13),
  118: field(15),
});
