import { attr } from "#content/attr";
import { WOOD } from "#content/items";
import { type AttrValue, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Levels of the teachers in all schools; whoever teaches counts once. */
export interface ArmyLevel {
  /** What the next level costs; the last has none. */
  cost?: Price[];
  attr: AttrValue[];
  /** Power. */
  aB: number;
}

declare module "#content/tab" {
  interface Tables {
    campBonus: Table<ArmyLevel>;
  }
}

const TOP = 30;
/** Each level adds more than the one before. */
const attack = (level: number): number => Math.round(1.3 * level + 0.1 * level * level);

export default table<ArmyLevel>(
  each(1, TOP, (level) => ({
    ...(level < TOP && { cost: [[WOOD, 50 * level] as Price] }),
    attr: [
      [attr.atk, attack(level)],
      [attr.hp, 12 * attack(level)],
    ],
    aB: 2 * attack(level),
  })),
);
