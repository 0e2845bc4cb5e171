import { DIAMONDS, POLISH, SKILL_SLOT } from "#content/items";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The album: each row fills with the stars of treasures, and is worth a reward. */
export interface TreasureBook {
  /** The album's level while it is at this row. */
  lv: number;
  /** What fills the row; the last is never full. */
  exp?: number;
  award: Price[];
  /** The last row whose reward is told of. */
  hiding: number;
  /** Something special among its rewards, and what is said of it. */
  show?: number;
  des?: string;
}

declare module "#content/tab" {
  interface Tables {
    treasureBook: Table<TreasureBook>;
  }
}

const ROWS = 30;
const AHEAD = 10;
/** After these rows one more skill can be taken along: systemOpen opens its slot at the level that follows. */
export const slotRows = [2, 6, 11];
/** Two who make a whole set: everybody's first. */
const twins: { [row: number]: number } = { 1: 108022, 3: 108021 };

export default table<TreasureBook>(
  each(1, ROWS, (row) => {
    const slot = slotRows.includes(row);
    return {
      lv: row,
      exp: row < ROWS ? Math.round(1.5 + 0.9 * row + 0.06 * row ** 2) : undefined,
      award: [
        ...(slot ? [[SKILL_SLOT, 1] as Price] : []),
        ...(twins[row] ? [[twins[row], 1] as Price] : []),
        [POLISH, 10 + 5 * row],
        ...(row % 2 ? [] : [[DIAMONDS, 20 + 5 * row] as Price]),
      ],
      hiding: Math.min(row + AHEAD, ROWS),
      ...(slot && { show: SKILL_SLOT, des: "多带一个店长技能上阵" }),
    };
  }),
);
