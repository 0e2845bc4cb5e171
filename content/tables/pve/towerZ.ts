import { CAMP_ROWS, FLOORS, firstFloor, wares } from "#content/floors";
import { DIAMONDS, RAINBOW_KEY } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The towers: 1 to 4 belong to the camps, 5 is for everybody. */
export interface Tower {
  /** 1 of a camp, 2 for everybody. */
  type: 1 | 2;
  /** Its first and its last floor. */
  gq: [first: number, last: number];
  /** Its title, and the name of the camp to which it belongs. */
  bt: string;
  mc: string;
  /** The camp whose heroes may climb it. */
  zy?: number;
  /** Its place among the towers that open in turn, a day each. */
  sj?: number;
  /** What can be won there. */
  showA: number[];
  /** What the box above each block holds. */
  sA?: Price[];
}

declare module "#content/tab" {
  interface Tables {
    towerZ: Table<Tower>;
  }
}

const camp = (id: number, mc: string, hero: number): Tower => ({
  type: 1,
  gq: [firstFloor(id), firstFloor(id) + CAMP_ROWS - 1],
  bt: `${mc}塔`,
  mc,
  zy: id,
  sj: id,
  showA: [hero, 107_000 + (wares[id - 1]! % 1000), DIAMONDS],
});

export default table<Tower>({
  1: camp(1, "街坊", 112),
  2: camp(2, "江湖", 116),
  3: camp(3, "潮玩", 107),
  4: camp(4, "远客", 124),
  5: {
    type: 2,
    gq: [firstFloor(5), firstFloor(5) + FLOORS - 1],
    bt: "通天写字楼",
    mc: "通天写字楼",
    showA: [1001, DIAMONDS, RAINBOW_KEY],
    sA: [
      [DIAMONDS, 50],
      [RAINBOW_KEY, 1],
    ],
  },
});
