import { CHOCO_DRILL, COCOA_BEAN, TEA } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A chocolate factory. */
export interface DigConfig {
  /** Its bars, rows of digLtry. */
  digLtry: number[];
  /** How many bars ahead the list of prizes looks. */
  preview: number;
  /** So many bars are explained when somebody sees them for the first time. */
  intro: number;
  /** Where more drills are sold. */
  cashGift: [mainIcon: number, activity?: number][];
  /** What beans buy, rows of activityShop. */
  activityShop: number[];
  /** What a square takes. */
  cost: Price;
  /** What every square holds, and what one in so many has besides. */
  crumbs: Price;
  surprise: { gift: Price; oneIn: number };
  /** Finds that get a receipt; all others float by. */
  itemCong: number[];
}

declare module "#content/tab" {
  interface Tables {
    digConfig: Table<DigConfig>;
  }
}

const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

export default table<DigConfig>({
  1: {
    digLtry: upTo(12),
    preview: 8,
    intro: 3,
    cashGift: [[8, 252]],
    activityShop: upTo(10),
    cost: [CHOCO_DRILL, 1],
    crumbs: [COCOA_BEAN, 10],
    surprise: { gift: [TEA, 1], oneIn: 25 },
    itemCong: [TEA],
  },
});
