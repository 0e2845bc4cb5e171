import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** The union's research. */
export interface UnionResearch {
  /** Once, and for each time it was done. */
  attrA?: AttrValue[];
  attr?: AttrValue[];
}

declare module "#content/tab" {
  interface Tables {
    unionResearch: Table<UnionResearch>;
  }
}

export default table<UnionResearch>({
  1: { attr: [[attr.atkValue, 5]] },
  2: { attrA: [[attr.atkValue, 100]], attr: [[attr.hpValue, 50]] },
  3: { attrA: [[attr.hpValue, 1000]], attr: [[attr.damage, 1]] },
});
