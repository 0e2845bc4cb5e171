import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { TreasurePool } from "#content/tables/draws/treasureConfig";
import treasureConfig from "#content/tables/draws/treasureConfig";
import type { Treasure } from "#content/tables/treasures/treasure";
import treasure from "#content/tables/treasures/treasure";

/** What a try can bring: at each level of the appraisals, and in each room of the gallery. */
export interface TreasureOdds {
  id: number;
  /** The pool, a row of treasureConfig. */
  configId: number;
  lv: number;
  /** Tries that bring the pool to this level. */
  times: number;
  /** By quality, in percent: a whole treasure, and pieces of one. */
  showP: [quality: number, whole: number, pieces: number][];
  showT: number[][];
}

declare module "#content/tab" {
  interface Tables {
    treasureCardUp: Table<TreasureOdds>;
  }
}

type Percents = TreasureOdds["showP"];
const rows = Object.values(treasure.rows) as Treasure[];
/** By quality; the shy ones come when they are known. */
const level = (lv: number, times: number, ...showP: Percents): Omit<TreasureOdds, "id"> => ({
  configId: 1,
  lv,
  times,
  showP,
  showT: showP.map(([quality]) =>
    rows.filter(({ qu, hide, card = 0 }) => qu === quality && hide && card <= times).map(({ id }) => id),
  ),
});
const room = (configId: number, ...showP: Percents): Omit<TreasureOdds, "id"> => {
  const there = (treasureConfig.rows[configId] as TreasurePool).show.map(([id]) => treasure.rows[id] as Treasure);
  return {
    configId,
    lv: 1,
    times: 0,
    showP,
    showT: showP.map(([quality]) => there.filter(({ qu }) => qu === quality).map(({ id }) => id)),
  };
};

export default table<TreasureOdds>(
  withId<TreasureOdds>({
    1: level(1, 0, [6, 0.5, 5.5], [5, 4, 20], [4, 10, 60]),
    2: level(2, 20, [6, 0.5, 6.5], [5, 4.5, 22.5], [4, 10, 56]),
    3: level(3, 50, [6, 1, 8], [5, 5, 25], [4, 10, 51]),
    4: level(4, 90, [6, 1.5, 9.5], [5, 6, 27], [4, 10, 46]),
    5: level(5, 150, [6, 2, 11], [5, 7, 30], [4, 10, 40]),
    6: room(2, [7, 1, 9], [6, 3, 17], [5, 8, 32], [4, 10, 20]),
    7: room(3, [5, 10, 30], [4, 15, 45]),
    8: room(4, [6, 2, 13], [5, 8, 32], [4, 10, 35]),
    9: room(5, [6, 3, 17], [5, 8, 32], [4, 10, 30]),
  }),
);
