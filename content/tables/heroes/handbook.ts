import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of the heroes' handbook; for every hero. */
export interface HandbookLevel {
  /** Attack and hit points, once and for each point of progress. */
  atkall: number;
  hpall: number;
  atkper: number;
  hpper: number;
  /** Power: the same. */
  zhanliall: number;
  zhanliper: number;
}

declare module "#content/tab" {
  interface Tables {
    handbook: Table<HandbookLevel>;
  }
}

export default table<HandbookLevel>(
  each(1, 50, (level) => ({
    ...{ atkall: 10 * level, hpall: 100 * level, atkper: 0.2, hpper: 2 },
    ...{ zhanliall: 20 * level, zhanliper: 0.4 },
  })),
);
