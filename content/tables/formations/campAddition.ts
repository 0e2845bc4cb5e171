import { attr } from "#content/attr";
import type { Table } from "#content/tab";
import { table } from "#content/table";

type Tier = [heroes: number, attribute: number, value: number][];

/** What a line-up gets for heroes of one camp; the highest tier that it reaches counts. */
export interface CampAddition {
  camp: number;
  add1: Tier;
  add2: Tier;
  add3: Tier;
}

declare module "#content/tab" {
  interface Tables {
    campAddition: Table<CampAddition>;
  }
}

const tiers = (camp: number, attribute: number, value: number): CampAddition => ({
  camp,
  add1: [[2, attribute, value]],
  add2: [
    [4, attribute, value * 2],
    [4, attr.hpInc, value],
  ],
  add3: [
    [6, attribute, value * 4],
    [6, attr.hpInc, value * 2],
  ],
});

export default table<CampAddition>({
  1: tiers(1, attr.guard, 40),
  2: tiers(2, attr.atkInc, 40),
  3: tiers(3, attr.crit, 40),
});
