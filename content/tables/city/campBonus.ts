import { attr } from "#content/attr";
import { type AttrValue, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of the army; each hero on a camp's seat counts once. */
export interface ArmyLevel {
  attr: AttrValue[];
}

declare module "#content/tab" {
  interface Tables {
    campBonus: Table<ArmyLevel>;
  }
}

export default table<ArmyLevel>(each(1, 30, (level) => ({ attr: [[attr.atkValue, 3 * level]] })));
