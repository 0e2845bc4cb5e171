import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Formations that waves place as a whole. */
export interface Group {
  /** 1 fills each rectangle row by row, 2 scatters over it. */
  rank: 1 | 2;
  /** Rectangles, relative to the lower left corner of the wave's area. */
  npc: [x1: number, y1: number, x2: number, y2: number, pawn: number, count: number][];
}

declare module "#content/tab" {
  interface Tables {
    group: Table<Group>;
  }
}

export default table<Group>({
  // Pigeons fly in a wedge.
  1: {
    rank: 1,
    npc: [
      [3, 0, 3, 0, 202, 1],
      [2, 1, 4, 1, 211, 3],
      [1, 2, 5, 2, 211, 5],
    ],
  },
});
