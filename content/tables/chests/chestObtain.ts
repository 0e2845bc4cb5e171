import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Steps of the score, numbered from 1: each costs some of it and pays a chest. After the last the first comes again. */
export interface ChestStep {
  id: number;
  /** Score that it costs. */
  sc: number;
  /** The chest. */
  ob: number;
}

declare module "#content/tab" {
  interface Tables {
    chestObtain: Table<ChestStep>;
  }
}

const [TIN, BAMBOO, POPCORN, ROYAL] = [11002, 11003, 11004, 11005];

/** The first two chests of the street pay the first step. */
export default table<ChestStep>(
  withId<ChestStep>({
    1: { sc: 20, ob: TIN },
    2: { sc: 50, ob: TIN },
    3: { sc: 80, ob: BAMBOO },
    4: { sc: 120, ob: TIN },
    5: { sc: 160, ob: BAMBOO },
    6: { sc: 200, ob: POPCORN },
    7: { sc: 260, ob: BAMBOO },
    8: { sc: 320, ob: POPCORN },
    9: { sc: 400, ob: BAMBOO },
    10: { sc: 500, ob: ROYAL },
  }),
);
