import type { Table } from "#content/tab";
import { table } from "#content/table";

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

const everywhere = [1, 2, 3, 51, 52, 54, 56, 61, 62, 64];
/** The main line's places, in their order: the ground, four shops, and what else stands there. */
export default table<MapInfo>({
  1: { sc: 1, scD: [...everywhere, 11, 22, 33, 44, 53, 63] },
  2: { sc: 1, scD: [...everywhere, 12, 23, 34, 41, 55, 63, 65] },
  3: { sc: 3, scD: [...everywhere, 13, 21, 32, 43, 53, 55] },
  4: { sc: 1, scD: [...everywhere, 14, 22, 31, 43, 53, 65] },
  5: { sc: 2, scD: [...everywhere, 13, 24, 34, 42, 55, 63] },
  6: { sc: 3, scD: [...everywhere, 12, 24, 33, 41, 53, 65] },
});
