import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Pawns that take the place of others. */
export interface PawnReplacement {
  replace: [pawn: number, by: number][];
}

declare module "#content/tab" {
  interface Tables {
    pawnRpl: Table<PawnReplacement>;
  }
}

export default table<PawnReplacement>({
  1: {
    replace: [
      [206, 201],
      [202, 207],
      [221, 223],
    ],
  },
  2: {
    replace: [
      [206, 205],
      [201, 208],
      [222, 223],
    ],
  },
});
