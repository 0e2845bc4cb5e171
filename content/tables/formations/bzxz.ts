import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Rules of each kind of formation. */
export interface FormationRules {
  /** Teams that it has. */
  team: 1 | 2;
  /** Highest tier of the camps' bonus. */
  ca?: number;
  /** Another feature keeps it. */
  customfm?: Flag;
}

declare module "#content/tab" {
  interface Tables {
    bzxz: Table<FormationRules>;
  }
}

const one: FormationRules = { team: 1 };
const two: FormationRules = { team: 2 };
const kinds = 21;
const withTwo = [17, 18, 19];

export default table<FormationRules>({
  ...Object.fromEntries(Array.from({ length: kinds }, (_, kind) => [kind, withTwo.includes(kind) ? two : one])),
  1000: { team: 1, customfm: 1 },
});
