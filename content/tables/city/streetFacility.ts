import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What a tap and a floor add: more of what the street makes, seconds off, fans. */
export const [MORE, FASTER, FANS] = [1, 2, 3] as const;
type Bonus = typeof MORE | typeof FASTER | typeof FANS;

/** A house. */
export interface StreetFacility {
  /** Built of 1 bricks, 2 wood: by the columns of facilityLv that such houses have. */
  type: 1 | 2;
  /** Columns of facilityLv, from 1 on: of a tap, and of a floor. */
  cost1: number;
  cost2: number;
  /** How it looks, rows of streetThing, from which floor on, and where on the house that is. */
  thing: number[];
  thingUnlock: number[];
  location: number[];
  /** What each tap and each floor bring. */
  addTpye1: Bonus;
  add1: number[];
  lvAddTpye: Bonus;
  lvAdd: number[];
}

declare module "#content/tab" {
  interface Tables {
    streetFacility: Table<StreetFacility>;
  }
}

/** Floors that bring something new to the house. */
const NEWS = [0, 8, 20];
const house = (
  id: number,
  type: 1 | 2,
  [addTpye1, add1]: [Bonus, number],
  [lvAddTpye, lvAdd]: [Bonus, number],
): [id: number, house: StreetFacility] => {
  const column = Math.floor(id / 100);
  return [
    id,
    {
      type,
      cost1: column,
      cost2: column,
      thing: NEWS.map((_, i) => 10 * id + i),
      thingUnlock: NEWS,
      location: NEWS.map((_, i) => 10 * id + i),
      addTpye1,
      add1: [add1],
      lvAddTpye,
      lvAdd: [lvAdd],
    },
  ];
};
const [BRICK, WOODEN] = [1, 2] as const;

/** Numbered by their street. */
export default table<StreetFacility>(
  Object.fromEntries([
    house(101, BRICK, [MORE, 1], [MORE, 2]),
    house(102, BRICK, [MORE, 1], [FANS, 5]),
    house(103, BRICK, [FANS, 1], [FASTER, 1]),

    house(201, BRICK, [FANS, 1], [MORE, 1]),
    house(202, WOODEN, [FANS, 1], [FASTER, 1]),
    house(203, BRICK, [FANS, 2], [FANS, 8]),

    house(301, BRICK, [FANS, 2], [FANS, 8]),
    house(302, WOODEN, [FANS, 2], [FASTER, 4]),
    house(303, BRICK, [FANS, 2], [FANS, 12]),

    house(401, BRICK, [FANS, 3], [FANS, 15]),
    house(402, WOODEN, [FANS, 3], [FASTER, 2]),
    house(403, BRICK, [FANS, 3], [FANS, 15]),
    house(404, WOODEN, [FANS, 3], [FASTER, 2]),

    house(501, BRICK, [FANS, 4], [FANS, 20]),
    house(502, WOODEN, [FANS, 4], [FASTER, 20]),
    house(503, BRICK, [FANS, 4], [FANS, 20]),
    house(504, WOODEN, [FANS, 4], [FASTER, 20]),
  ]),
);
