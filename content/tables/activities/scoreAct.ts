import type { Table } from "#content/tab";
import { table } from "#content/table";

/** A jar that fills. */
export interface ScoreAct {
  /** The tasks of every day, rows of actTask. */
  actTask: number[];
  /** What the score brings, rows of scoreActG. */
  stageGift: number[];
}

declare module "#content/tab" {
  interface Tables {
    scoreAct: Table<ScoreAct>;
  }
}

export default table<ScoreAct>({
  1: { actTask: [27001, 27002, 27003, 27004, 27005, 27006], stageGift: [1, 2, 3, 4, 5] },
});
