import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import afk, { type Afk } from "#content/tables/pve/afk";
import { endStage } from "#content/tables/stages/stage";

/** What one pop brings at least, by the stage reached. */
export interface GoldTouch {
  /** First stage that it holds for; nothing holds from the last row's stage on. */
  stageId: number;
  minimum: number;
}

declare module "#content/tab" {
  interface Tables {
    midas: Table<GoldTouch>;
  }
}

/** As much as the shop earns in an hour. */
const HOUR = 3600;
const rates = Object.values(afk.rows as { [id: number]: Afk });
export default table<GoldTouch>({
  ...each(1, rates.length, (id) => {
    const { stage, gold, time1 } = rates[id - 1]!;
    return { stageId: stage, minimum: (gold * HOUR) / time1 };
  }),
  [rates.length + 1]: { stageId: endStage + 1, minimum: 0 },
});
