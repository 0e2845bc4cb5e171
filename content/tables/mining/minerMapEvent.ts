import {
  BOLTS,
  BUN,
  DIAMONDS,
  FAIR_TICKET,
  GALLERY_TICKET,
  GOLD_DRILL,
  LASER,
  POLISH,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TEST_TUBES,
  TREASURE_TICKET,
} from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Somebody or something in a room of the mine. */
export interface MinerMapEvent {
  /** 1 has an errand, 2 is a blind box, 3 a gift. */
  type: 1 | 2 | 3;
  pic: string;
  /** Its height in the room, and its size in thousandths. */
  picY: number;
  picS: number;
  /** 6: as wide as three columns. */
  place?: 6;
  /** One of these errands, rows of minerEventTask. */
  tasks?: number[];
  /** What lies in the boxes: two normal prizes and the grand one. */
  prizes?: [normal: Price, normal: Price, grand: Price];
  award?: Price[];
}

declare module "#content/tab" {
  interface Tables {
    minerMapEvent: Table<MinerMapEvent>;
  }
}

const thing = (name: string, picS = 1000) => ({ pic: `tex/mine/room/${name}`, picY: 0, picS });
const errand = (who: string, ...tasks: number[]): MinerMapEvent => ({ type: 1, ...thing(who), tasks });
const box = (...prizes: [Price, Price, Price]): MinerMapEvent => ({ type: 2, ...thing("crates"), prizes });
const gift = (name: string, ...award: Price[]): MinerMapEvent => ({ type: 3, ...thing(name), award });

export default table<MinerMapEvent>({
  1: gift("washer", [TEST_TUBES, 8], [GOLD_DRILL, 2]),
  2: errand("fish", 4, 5, 6),
  3: box([TEST_TUBES, 10], [BOLTS, 10], [FAIR_TICKET, 2]),
  4: errand("granny", 1, 2, 3),
  5: gift("radio", [BOLTS, 8], [GOLD_DRILL, 1]),
  6: box([BOLTS, 10], [GOLD_DRILL, 4], [TREASURE_TICKET, 2]),
  7: errand("boba", 7, 8, 9),
  8: { ...gift("socks", [TEST_TUBES, 10], [TEA, 1]), place: 6 },
  9: errand("singer", 10, 11, 12),
  10: gift("washer", [BOLTS, 12], [BUN, 1]),
  11: box([TEST_TUBES, 12], [POLISH, 15], [GALLERY_TICKET, 1]),
  12: errand("umbrella", 1, 4, 7, 10),
  13: { ...gift("couch", [LASER, 1], [DIAMONDS, 5]), place: 6 },
  14: errand("student", 2, 5, 8, 11),
  15: box([BOLTS, 12], [RIDE_TICKET, 1], [STAR_TICKET, 2]),
});
