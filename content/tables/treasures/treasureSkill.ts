import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Skills of complete suits, by the lowest star of their treasures. */
export interface TreasureSkill {
  /** 1 a hero skill (skillBase), 2 a player skill. */
  skill?: [kind: 1 | 2, id: number][];
  /** 1: everybody has it, without any treasure. */
  type?: 1;
  /** Player skills. */
  skills?: number[][];
}

declare module "#content/tab" {
  interface Tables {
    treasureSkill: Table<TreasureSkill>;
  }
}

const stars = 7;
const always = <T>(value: T): T[] => Array(stars).fill(value);

export default table<TreasureSkill>({
  1: { skills: always([4201]) },
  2: { skill: always([1, 2006]) },
  3: { skill: always([2, 4202]) },
  // One comes with each place for a skill.
  4: { type: 1, skill: always([2, 4001]) },
  5: { type: 1, skill: always([2, 4002]) },
  6: { type: 1, skill: always([2, 4003]) },
  7: { type: 1, skill: always([2, 4004]) },
});
