import { attr } from "#content/attr";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How many heroes of the camp it takes, and what the whole team gets then: attack and health, in every camp alike. */
export type CampTier = [heroes: number, attribute: number, value: number][];

/** What a line-up gets for heroes of one camp; the highest tier that it reaches counts. */
export interface CampAddition {
  camp: number;
  add1: CampTier;
  add2: CampTier;
  add3: CampTier;
  /** Only where the rules of a battle say so. */
  add4: CampTier;
}

declare module "#content/tab" {
  interface Tables {
    campAddition: Table<CampAddition>;
  }
}

/** A team has six seats; the seventh is whoever counts twice. */
const heroes = [2, 4, 6, 7] as const;
const worth = [1, 3, 6, 8] as const;

/** Each camp has its manner, and all are worth the same. */
const bonus = (camp: number, attack: number, health: number): CampAddition => {
  const tier = (i: 0 | 1 | 2 | 3): CampTier => [
    [heroes[i], attr.atkInc, worth[i] * attack],
    [heroes[i], attr.hpInc, worth[i] * health],
  ];
  return { camp, add1: tier(0), add2: tier(1), add3: tier(2), add4: tier(3) };
};

export default table<CampAddition>({
  1: bonus(1, 10, 30),
  2: bonus(2, 20, 20),
  3: bonus(3, 30, 10),
  4: bonus(4, 25, 15),
});
