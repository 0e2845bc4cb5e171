import { CHILI_OIL, DIAMONDS, GOLDEN_RIDE_TICKET, RIDE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Vehicle } from "#content/tables/gear/weaponY";
import weaponY from "#content/tables/gear/weaponY";
import type { Price } from "#content/tables/items/itemBuy";

/** Where vehicles are won: the plain wheel and the golden one. */
export interface VehiclePool {
  id: number;
  /** Pools of one number share what the server counts for that number. */
  main: number;
  /** Tickets for one spin and for ten. */
  price1: Price;
  price2: Price;
  /** Spins a day. */
  limit: number;
  /** Every so many spins are worth a present. */
  timesR?: [spins: number, item: number, count: number];
  /** Gifts beside the wheel, each after so many spins. */
  timesRN?: [spins: number, item: number, count: number][];
  /** By quality, in percent: a whole vehicle, and parts of one. */
  showP: [quality: number, whole: number, parts: number][];
  showT: number[][];
}

declare module "#content/tab" {
  interface Tables {
    weaponYConfig: Table<VehiclePool>;
  }
}

const [SAUCER_PARTS, DRAGON_PARTS, DRAGON_BOAT] = [113009, 113010, 107010];

const kinds = Object.entries(weaponY.rows) as [string, Vehicle][];
const pool = (ticket: number, ...showP: VehiclePool["showP"]) => ({
  price1: [ticket, 1] as Price,
  price2: [ticket, 10] as Price,
  limit: 100,
  showP,
  showT: showP.map(([quality]) => kinds.filter(([, { color }]) => color === quality).map(([id]) => Number(id))),
});

export default table<VehiclePool>(
  withId<VehiclePool>({
    1: {
      main: 1,
      timesR: [10, GOLDEN_RIDE_TICKET, 1],
      ...pool(RIDE_TICKET, [6, 0.5, 4.5], [5, 2, 13], [4, 6, 24], [3, 15, 35]),
    },
    2: {
      main: 2,
      timesRN: [
        [15, CHILI_OIL, 200],
        [30, DIAMONDS, 200],
        [45, SAUCER_PARTS, 10],
        [60, DRAGON_PARTS, 15],
        [80, DRAGON_BOAT, 1],
      ],
      ...pool(GOLDEN_RIDE_TICKET, [7, 1, 9], [6, 3, 17], [5, 8, 32], [4, 10, 20]),
    },
  }),
);
