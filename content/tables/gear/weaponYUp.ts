import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of vehicles; the key is quality x 10000 + kind x 1000 + level. */
export interface VehicleLevel {
  prop: AttrValue[];
  /** Per mille. */
  att: number;
}

declare module "#content/tab" {
  interface Tables {
    weaponYUp: Table<VehicleLevel>;
  }
}

const levels = 20;

export default table<VehicleLevel>(
  Object.fromEntries(
    [2, 3, 4, 5].flatMap((quality) =>
      [1, 2, 3].flatMap((kind) =>
        Array.from({ length: levels }, (_, i): [number, VehicleLevel] => [
          quality * 10000 + kind * 1000 + i + 1,
          { prop: [[kind === 2 ? attr.hpValue : attr.atkValue, 4 * quality * (i + 1)]], att: 2 * quality * (i + 1) },
        ]),
      ),
    ),
  ),
);
