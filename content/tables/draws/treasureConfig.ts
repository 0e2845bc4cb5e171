import { DIAMONDS, GALLERY_TICKET, TREASURE_TICKET } from "#content/items";
import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";
import type { Treasure } from "#content/tables/treasures/treasure";
import treasure from "#content/tables/treasures/treasure";
import treasureSuit from "#content/tables/treasures/treasureSuit";

/** Where treasures are found: at the appraisals, and in the rooms of the gallery. */
export interface TreasurePool {
  id: number;
  /** Pools of one number share what the server counts for that number. */
  main: number;
  /** Keys of texts: its name, what is in it, and the line that counts down to one of the best. */
  name: string;
  des?: string;
  desT: string;
  /** Every so many tries bring one of the best for sure. */
  reT: number;
  /** Tickets for one try and for ten; and what is taken in their place. */
  price1: Price;
  price2: Price;
  priceB1?: Price;
  priceB2?: Price;
  /** Single tries a day, and tens; 2: all of them together, up to the limit. */
  cost: [ones: number, tens: number];
  limitType?: 2;
  limit?: number;
  /** Tries a day that can be paid with what stands in the place of tickets; talents add to them. */
  timesD?: number;
  /** One try a day is free. */
  freeON?: Flag;
  /** Opens after so many tries in another pool. */
  open?: [pool: number, tries: number];
  /** From this VIP level on it is there, though closed. */
  openvip?: number;
  /** Quality of its name. */
  color: number;
  /** What can be found there. */
  show: Price[];
}

declare module "#content/tab" {
  interface Tables {
    treasureConfig: Table<TreasurePool>;
  }
}

const FIRST = 1;

/** Whole sets live in one room, together with some who keep to themselves. */
const room = (
  [name, des, color]: [name: string, des: string, color: number],
  tries: number,
  reT: number,
  suits: number[],
  others: number[],
  more: Partial<TreasurePool> = {},
): Omit<TreasurePool, "id" | "main"> => {
  const there = [...suits.flatMap((suit) => treasureSuit.rows[suit].treasure as number[]), ...others];
  const quality = (id: number) => (treasure.rows[id] as Treasure).qu;
  return {
    name,
    des,
    color,
    desT: `TREASURE_SURE_${color}`,
    reT,
    price1: [GALLERY_TICKET, 1],
    price2: [GALLERY_TICKET, 10],
    cost: [100, 10],
    limitType: 2,
    limit: 100,
    open: [FIRST, tries],
    show: there.sort((a, b) => quality(b) - quality(a)).map((id) => [id, 1]),
    ...more,
  };
};

const pools: { [id: number]: Omit<TreasurePool, "id" | "main"> } = {
  1: {
    name: "鉴宝",
    color: 6,
    desT: "TREASURE_SURE_6",
    reT: 20,
    price1: [TREASURE_TICKET, 1],
    price2: [TREASURE_TICKET, 10],
    priceB1: [DIAMONDS, 50],
    priceB2: [DIAMONDS, 450],
    cost: [50, 10],
    timesD: 20,
    freeON: 1,
    show: [],
  },
  2: room(["黄金厅", "TREASURE_ROOM_2", 7], 150, 30, [20, 21], [108041, 108043], { openvip: 0 }),
  3: room(["后厨", "TREASURE_ROOM_3", 5], 20, 15, [17, 18, 22], [108044, 108045, 108046, 108047], { freeON: 1 }),
  4: room(["早点厅", "TREASURE_ROOM_4", 6], 50, 20, [11, 15, 16], [108040, 108042]),
  5: room(["夜市厅", "TREASURE_ROOM_5", 6], 90, 20, [12, 13, 14, 19], [108048]),
};

export default table<TreasurePool>(
  withId<TreasurePool>(
    Object.fromEntries(Object.entries(pools).map(([id, pool]) => [id, { main: Number(id), ...pool }])),
  ),
);
