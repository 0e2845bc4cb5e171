import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Skills for the slots of a team, and those of complete suits. */
export interface TreasureSkill {
  /** 1: everybody has it once its slot is open; 2: from a suit of this number. */
  type: 1 | 2;
  /** By the suit's star: 1 a hero skill (skillBase) for everybody, 2 a skill of the player (skillPlayer). */
  skill: [kind: 1 | 2, id: number][];
  /** Skills of the player that come along, by the suit's star. */
  skills?: number[][];
  /** The power that it adds to a team which casts it, by the suit's star. */
  skillB?: number[];
}

declare module "#content/tab" {
  interface Tables {
    treasureSkill: Table<TreasureSkill>;
  }
}

const STARS = 10;
const everybodys = (id: number): TreasureSkill => ({ type: 1, skill: Array(STARS).fill([2, id]) });
const ofSuit = (kind: 1 | 2, id: number): TreasureSkill => ({ type: 2, skill: Array(STARS).fill([kind, id]) });
const cast = (id: number, power: number): TreasureSkill => ({
  ...ofSuit(2, id),
  skillB: Array.from({ length: STARS }, (_, i) => power * (i + 2)),
});

export default table<TreasureSkill>({
  1: everybodys(4001),
  // The second place opens when the first circle is near.
  2: everybodys(4003),
  3: everybodys(4002),
  4: everybodys(4004),

  11: ofSuit(1, 2301),
  12: cast(4005, 100),
  13: ofSuit(2, 4201),
  14: ofSuit(2, 4202),
  15: cast(4006, 120),
  16: ofSuit(1, 2302),
  17: ofSuit(1, 2303),
  18: cast(4007, 120),
  19: cast(4008, 150),
  20: ofSuit(1, 2304),
  21: ofSuit(2, 4203),
  22: ofSuit(1, 2305),
});
