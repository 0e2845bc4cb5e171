import {
  BOLTS,
  BOMB,
  DIAMONDS,
  FAIR_TICKET,
  GOLD_DRILL,
  LASER,
  LUNCH,
  STAR_TICKET,
  TEA,
  TEST_TUBES,
  TREASURE_TICKET,
} from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What can be found in a part of the mine. */
export interface MinerPreview {
  /** Its first and its last row. */
  stage: [first: number, last: number];
  des: string;
  show: Price[];
}

declare module "#content/tab" {
  interface Tables {
    minerPreview: Table<MinerPreview>;
  }
}

const finds = (...items: number[]): Price[] => items.map((item) => [item, 1]);
/** Nobody knows how far it goes. */
const END = 999_999;

export default table<MinerPreview>({
  1: { stage: [0, 19], des: "地窖底下", show: finds(TEST_TUBES, BOLTS, DIAMONDS, TEA) },
  2: { stage: [20, 39], des: "老下水道", show: finds(GOLD_DRILL, BOMB, TEST_TUBES, BOLTS, FAIR_TICKET) },
  3: { stage: [40, 59], des: "化石小吃街", show: finds(LASER, GOLD_DRILL, DIAMONDS, LUNCH, TREASURE_TICKET) },
  4: { stage: [60, END], des: "地图到此为止", show: finds(STAR_TICKET, LASER, BOMB, DIAMONDS, FAIR_TICKET) },
});
