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

const markings = [1, 2, 3];
/** The main line's places, in their order. */
export default table<MapInfo>({
  1: { sc: 1, scD: [...markings, 11, 12, 21, 22, 23, 31, 32, 33, 34] },
  2: { sc: 1, scD: [...markings, 13, 12, 24, 25, 31, 35, 33, 34] },
  3: { sc: 3, scD: [...markings, 11, 13, 21, 22, 32, 35, 33, 34] },
  4: { sc: 1, scD: [...markings, 12, 14, 24, 25, 26, 31, 36, 33, 34] },
  5: { sc: 2, scD: [...markings, 14, 13, 24, 25, 26, 36, 32, 34] },
  6: { sc: 3, scD: [...markings, 11, 14, 21, 22, 23, 31, 35, 36, 33] },
});
