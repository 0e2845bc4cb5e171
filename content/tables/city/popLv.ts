import { CAMP_TICKET, DIAMONDS, FAIR_TICKET, RIDE_TICKET, TREASURE_TICKET, WOOD } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A level of the city's fans. */
export interface PopLv {
  id: number;
  /** So many fans end it; the top level has none. */
  pop?: number;
  /** What comes with the next level. */
  reward?: Price[];
  /** What the level is good for. */
  des: string;
  desr?: string;
}

declare module "#content/tab" {
  interface Tables {
    popLv: Table<PopLv>;
  }
}

const level = (pop: number, des: string, ...reward: Price[]): Omit<PopLv, "id"> => ({ pop, des, reward });

export default table<PopLv>(
  withId<PopLv>({
    1: level(150, "POP_1", [WOOD, 100]),
    2: level(500, "POP_2", [FAIR_TICKET, 1]),
    3: level(1200, "POP_3", [RIDE_TICKET, 1], [WOOD, 200]),
    4: level(2500, "POP_4", [CAMP_TICKET, 1]),
    5: level(4500, "POP_5", [TREASURE_TICKET, 1], [WOOD, 400]),
    6: level(8000, "POP_6", [FAIR_TICKET, 2]),
    7: level(13_000, "POP_7", [RIDE_TICKET, 2]),
    8: level(20_000, "POP_8", [CAMP_TICKET, 2]),
    9: level(30_000, "POP_9", [TREASURE_TICKET, 2]),
    10: level(45_000, "POP_10", [FAIR_TICKET, 3], [DIAMONDS, 20]),
    11: level(65_000, "POP_11", [FAIR_TICKET, 5], [DIAMONDS, 50]),
    12: { des: "POP_12" },
  }),
);
