import { MEDALS, PRAISE } from "#content/items";
import { ROUND } from "#content/places";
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

/** A new rate every three stages: an hour brings about what two stages do. */
const step = 3;
/** Visitors tip: levels cost more and more. */
const VISITORS = 1.08;
export default table<Afk>(
  each(1, Math.ceil((endStage - firstStage + 1) / step), (row) => {
    const stage = (row - 1) * step + 1;
    return {
      stage: firstStage + stage - 1,
      gold: Math.max(2, Math.round((stage - 1) * (stage > ROUND ? VISITORS : 1))),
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
