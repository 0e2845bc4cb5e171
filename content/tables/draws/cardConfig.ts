import { BEST_RESUMES, CAMP_TICKET, DIAMONDS, FAIR_TICKET } from "#content/items";
import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Where heroes are hired: the open fair, and the one of each camp. */
export interface HeroPool {
  id: number;
  /** Pools of one number share what they count towards the guarantee and the exchange. */
  main: number;
  /** Of camps: its number, and its place in the rotation of the days. */
  order?: number;
  /** Tickets for one hire and for ten; and what is taken in their place. */
  price1: Price;
  price2: Price;
  priceB1?: Price;
  priceB2?: Price;
  /** What it costs to have this camp today. */
  priceCg?: Price;
  /** One hire a day is free. */
  freeON?: Flag;
  /** Single hires a day, and tens. */
  cost: [ones: number, tens: number];
  /** Every so many hires bring one of the best for sure; in the camps' fairs the first after `reTC`. */
  reT: number;
  reTC?: number;
  /** The text that counts down to it. */
  desT: string;
  /** Every so many hires are worth a present. */
  timesRN?: [hires: number, item: number, count: number][];
}

declare module "#content/tab" {
  interface Tables {
    cardConfig: Table<HeroPool>;
  }
}

const FIRST = 15;

const camp = (order: number): Omit<HeroPool, "id"> => ({
  main: 2,
  order,
  price1: [CAMP_TICKET, 1],
  price2: [CAMP_TICKET, 10],
  priceCg: [DIAMONDS, 50],
  cost: [50, 50],
  reT: 2 * FIRST,
  reTC: FIRST,
  desT: "CARDDRAW_SURE",
  timesRN: [[20, BEST_RESUMES, 1]],
});

export default table<HeroPool>(
  withId<HeroPool>({
    1: {
      main: 1,
      price1: [FAIR_TICKET, 1],
      price2: [FAIR_TICKET, 10],
      priceB1: [DIAMONDS, 60],
      priceB2: [DIAMONDS, 540],
      freeON: 1,
      cost: [100, 100],
      reT: 15,
      desT: "CARDDRAW_SURE",
    },
    2: camp(1),
    3: camp(2),
    4: camp(3),
    5: camp(4),
  }),
);
