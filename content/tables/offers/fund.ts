/*
 * Builds the stages of two funds, 15 rows each, with a free gift and a paid one at every row. Both
 * funds share the same cycles of gifts and differ in first id, stages and diamonds.
 */
import {
  BEST_RESUMES,
  DIAMONDS,
  FAIR_TICKET,
  FEAST,
  LUNCH,
  MEDALS,
  POLISH,
  RIDE_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A stage that pays, for everybody and for whoever has bought the fund. */
export interface FundRow {
  id: number;
  order: number;
  /** The number of the stage. */
  conD: number;
  giftF: Price[];
  giftP: Price[];
}

declare module "#content/tab" {
  interface Tables {
    fund: Table<FundRow>;
  }
}

/** Every fund has as many rows, numbered from here on. */
export const ROWS = 15;
/**
 * First ids: rows 101 to 115 and 201 to 215. Starts closer than ROWS would let one fund overwrite
 * the other's rows.
 */
export const FUNDS = { melon: 101, large: 201 };

const free: Price[] = [
  [TEA, 2],
  [FAIR_TICKET, 1],
  [MEDALS, 10],
  [DIAMONDS, 30],
  [LUNCH, 1],
];
/** Beside the diamonds. */
const paid: (Price | undefined)[] = [
  undefined,
  [FAIR_TICKET, 3],
  [TREASURE_TICKET, 3],
  undefined,
  [RIDE_TICKET, 3],
  [FEAST, 2],
  undefined,
  [POLISH, 40],
  [FAIR_TICKET, 4],
];
const rows = (first: number, stages: readonly number[], diamonds: number): { [id: number]: Omit<FundRow, "id"> } =>
  Object.fromEntries(
    stages.map((conD, i) => {
      const isLast = i === stages.length - 1;
      // The last row takes the résumés in place of its turn in the cycle; where the cycle holds
      // undefined, the diamonds stand alone.
      const more: Price | undefined = isLast ? [BEST_RESUMES, 3] : paid[i % paid.length];
      const giftP: Price[] = [[DIAMONDS, diamonds + 10 * i], ...(more ? [more] : [])];
      return [first + i, { order: i + 1, conD, giftF: [free[i % free.length]!], giftP }];
    }),
  );
/**
 * Both funds end at stage 100: 30 + 5 * 14 and 58 + 3 * 14.
 */
const every = (step: number, from: number): number[] => Array.from({ length: ROWS }, (_, i) => from + step * i);

export default table<FundRow>(
  withId<FundRow>({ ...rows(FUNDS.melon, every(5, 30), 150), ...rows(FUNDS.large, every(3, 58), 200) }),
);
