import { ROUND, replaceIn, STAGES } from "#content/places";
import { each } from "#content/rows";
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

/** From the second round on, for ten stages each. */
export default table<PawnReplacement>(each(ROUND / 10 + 1, STAGES / 10, (row) => ({ replace: replaceIn(10 * row) })));
