import { BLOCK, CAMP_ROWS, FLOORS, wares } from "#content/floors";
import { CHILI_OIL, DIAMONDS } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a victory on a floor pays, by its number in its tower. Above the camps' blocks stand boxes, which have their own. */
export type FloorAward = { [tower in "tower" | "tower1" | "tower2" | "tower3" | "tower4"]?: Price[] };

declare module "#content/tab" {
  interface Tables {
    floorAward: Table<FloorAward>;
  }
}

/** Parts of main guns: a new one for every twenty floors. */
const gunParts = (floor: number): Price => [114001 + Math.floor((floor - 1) / 20), floor % BLOCK ? 1 : 3];
/** Whoever comes so high has something to ride. */
const chiliOil = (floor: number): Price[] =>
  floor < BLOCK ? [] : [[CHILI_OIL, floor % BLOCK ? 10 + floor : 30 + 2 * floor]];
const main = (floor: number): Price[] => [[DIAMONDS, floor % BLOCK ? 3 : 10], gunParts(floor), ...chiliOil(floor)];

/** The heroes of each camp take turns. */
const heroes = [
  [101, 102, 113, 106, 112, 114],
  [105, 103, 111, 115, 116, 109],
  [108, 110, 118, 104, 107, 117],
  [120, 121, 123, 122, 124, 119],
];
const camp = (id: number, row: number): Price[] | undefined =>
  row % (BLOCK + 1)
    ? [
        [103_000 + heroes[id - 1]![row % heroes[id - 1]!.length]!, 5],
        [wares[id - 1]!, 2],
      ]
    : undefined;

export default table<FloorAward>(
  each(1, CAMP_ROWS, (n) => ({
    tower: n > FLOORS ? undefined : main(n),
    tower1: camp(1, n),
    tower2: camp(2, n),
    tower3: camp(3, n),
    tower4: camp(4, n),
  })),
);
