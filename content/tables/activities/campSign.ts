import {
  BEST_RESUMES,
  CAMP_TICKET,
  DIAMONDS,
  FAIR_TICKET,
  GALLERY_TICKET,
  RIDE_TICKET,
  STAR_TICKET,
  TEA,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A day of a group's week. */
export interface GroupDay {
  id: number;
  /** The group, a row of camp. */
  Resource: number;
  gift: Price[];
}

declare module "#content/tab" {
  interface Tables {
    campSign: Table<GroupDay>;
  }
}

/** The same for all groups, but for the fourth day. */
const gifts = (special: Price): Price[] => [
  [CAMP_TICKET, 1],
  [TEA, 2],
  [FAIR_TICKET, 2],
  special,
  [DIAMONDS, 50],
  [CAMP_TICKET, 2],
  [BEST_RESUMES, 1],
];
const specials: Price[] = [
  [TREASURE_TICKET, 2],
  [RIDE_TICKET, 3],
  [STAR_TICKET, 2],
  [GALLERY_TICKET, 1],
];

export default table<GroupDay>(
  withId<GroupDay>(
    Object.fromEntries(
      specials.flatMap((special, i) =>
        gifts(special).map((gift, day) => [10 * (i + 1) + day + 1, { Resource: i + 1, gift: [gift] }]),
      ),
    ),
  ),
);
