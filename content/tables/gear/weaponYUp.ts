import { CHILI_OIL } from "#content/items";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Levels of vehicles; the key is quality x 10000 + kind x 1000 + level. */
export interface VehicleLevel {
  /** Price of the next level. The last one costs nothing, and says with its item what a new start gives back. */
  cost: Price;
  /** So much of that item has been spent by now. */
  re: number;
  /** Per mille of what `lx` says: 1 attack, 2 hit points, 3 both. */
  att: number;
  lx: 1 | 2 | 3;
  /** Attributes beside that. */
  prop?: AttrValue[];
  /** Power. */
  zhanli: number;
}

declare module "#content/tab" {
  interface Tables {
    weaponYUp: Table<VehicleLevel>;
  }
}

const LEVELS = 60;
const qualities = [1, 2, 3, 4, 5];
const kinds = [1, 2, 3] as const;

const costAt = (quality: number, level: number): number => (level < LEVELS ? (2 + quality) * (1 + level) : 0);

function levels(quality: number, lx: VehicleLevel["lx"]): [key: number, row: VehicleLevel][] {
  let re = 0;
  return Array.from({ length: LEVELS }, (_, i) => {
    const level = i + 1;
    const cost = costAt(quality, level);
    const row: VehicleLevel = {
      cost: [CHILI_OIL, cost],
      re,
      att: (quality + 1) * level,
      lx,
      zhanli: 6 * quality * level,
    };
    re += cost;
    return [10000 * quality + 1000 * lx + level, row];
  });
}

export default table<VehicleLevel>(
  Object.fromEntries(qualities.flatMap((quality) => kinds.flatMap((lx) => levels(quality, lx)))),
);
