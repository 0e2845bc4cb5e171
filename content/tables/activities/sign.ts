import { CAMP_TICKET, DIAMONDS, FAIR_TICKET, LUNCH, RIDE_TICKET, TEA, TREASURE_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A day of the month and its cookie. */
export interface MonthDay {
  /** Follow each other within a month. */
  id: number;
  /** Without one it serves every year. */
  year?: number;
  month: number;
  day: number;
  reward: [Price];
  /** From this VIP level on it comes twice. */
  vip?: number;
}

declare module "#content/tab" {
  interface Tables {
    sign: Table<MonthDay>;
  }
}

const LENGTHS = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];
/** They come round by the week, each month from another one on. */
const gifts: Price[] = [
  [TEA, 2],
  [FAIR_TICKET, 1],
  [DIAMONDS, 20],
  [TREASURE_TICKET, 1],
  [LUNCH, 1],
  [RIDE_TICKET, 1],
  [CAMP_TICKET, 1],
];

/** Days whose cookie comes twice, and from which VIP level on. */
const twice: { [day: number]: number } = { 10: 1, 17: 2, 24: 3 };
const vip = (day: number) => (twice[day] ? { vip: twice[day] } : {});

export default table<MonthDay>(
  withId<MonthDay>(
    Object.fromEntries(
      LENGTHS.flatMap((length, i) =>
        Array.from({ length }, (_, at) => [
          100 * (i + 1) + at + 1,
          { month: i + 1, day: at + 1, reward: [gifts[(i + at) % gifts.length]!], ...vip(at + 1) },
        ]),
      ),
    ),
  ),
);
