import { goldAMinute, STEP } from "#content/idle";
import { MEDALS, PRAISE } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import { endStage, firstStage } from "#content/tables/stages/stage";

/** What the shop earns while its boss is away, by the stage reached. */
export interface Afk {
  /** First stage that it holds for. */
  stage: number;
  /** Gold in so many seconds. */
  gold: number;
  time1: number;
  /** Two items, in so many seconds. */
  award: [Price, Price];
  atime: number;
  /** What a hired player earns, in so many seconds. */
  hire: number;
  atime3: number;
}

declare module "#content/tab" {
  interface Tables {
    afk: Table<Afk>;
  }
}

export default table<Afk>(
  each(1, Math.ceil((endStage - firstStage + 1) / STEP), (row) => {
    const stage = (row - 1) * STEP + 1;
    return {
      stage: firstStage + stage - 1,
      gold: goldAMinute(stage),
      time1: 60,
      award: [
        [MEDALS, 2 + Math.floor(stage / 3)],
        [PRAISE, 10 + stage],
      ],
      atime: 3600,
      hire: 2 + Math.floor(stage / 2),
      atime3: 60,
    };
  }),
);
