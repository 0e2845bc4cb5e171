import { BRICKS, GOLD, PRAISE, TREASURE_TICKET, WOOD } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { shownAt } from "#content/tables/city/facilityLv";
import streetFacility, { type StreetFacility } from "#content/tables/city/streetFacility";
import { type CityCondition, FANS, STAGE, STREET } from "#content/tables/city/streetMain";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage } from "#content/tables/stages/stage";

/** A street at a level; the key is street x 100 + level. */
export interface StreetRegion {
  Streetid: number;
  /** Camps whose heroes can work there, and the one that brings more: by so many percent. */
  lb: number[];
  afkAdd: [camp: number, percent: number];
  /** A place for each hero: the level that opens it. */
  afkUnlock: number[];
  /** Its houses, and how many floors each may have. */
  facility: number[];
  facilityLimit: number[];
  /** What the levels that players see on them add up to then; 0 at the top. */
  facilityLv: number;
  /** What else the next level asks for. */
  limitLv?: 1 | 2 | 3;
  limitPar?: number[];
  cost: Price[];
  /** So many seconds bring so much of an item; houses and heroes add to it. */
  producetTmeBase: number;
  produceBase: Price;
  /** Fans that come with this level. */
  popBase: number;
}

declare module "#content/tab" {
  interface Tables {
    streetRegion: Table<StreetRegion>;
  }
}

export const TOP_LEVEL = 6;
const floors = [3, 8, 18, 32, 50, 50];
const places = [1, 1, 2, 3, 5];

interface Street {
  camps: number[];
  more: [camp: number, percent: number];
  makes: number;
  /** By level. */
  amount: number[];
  minutes: number;
  fans: number[];
  /** What the levels after the second and the fourth ask for. */
  asks: [CityCondition, CityCondition];
  /** Bricks and wood for the next level. */
  bricks: number;
  wood: number;
}
const streets: { [street: number]: Street } = {
  1: {
    camps: [1, 2],
    more: [1, 3],
    makes: BRICKS,
    amount: [60, 80, 110, 150, 200, 260],
    minutes: 15,
    fans: [0, 60, 150, 400, 1000, 2000],
    asks: [
      [STREET, [2, 2]],
      [FANS, [5]],
    ],
    bricks: 150,
    wood: 60,
  },
  2: {
    camps: [2, 4],
    more: [2, 3],
    makes: WOOD,
    amount: [10, 14, 20, 28, 38, 50],
    minutes: 15,
    fans: [50, 100, 200, 500, 1200, 2400],
    asks: [
      [STREET, [1, 3]],
      [FANS, [6]],
    ],
    bricks: 400,
    wood: 80,
  },
  3: {
    camps: [1, 3],
    more: [3, 4],
    makes: GOLD,
    amount: [40, 50, 60, 75, 90, 110],
    minutes: 60,
    fans: [100, 200, 400, 800, 1600, 3000],
    asks: [
      [FANS, [4]],
      [STAGE, [firstStage + 79]],
    ],
    bricks: 900,
    wood: 200,
  },
  4: {
    camps: [3, 4],
    more: [4, 4],
    makes: PRAISE,
    amount: [2, 3, 4, 6, 8, 10],
    minutes: 60,
    fans: [200, 400, 800, 1500, 2500, 4000],
    asks: [
      [FANS, [6]],
      [STREET, [3, 4]],
    ],
    bricks: 2000,
    wood: 500,
  },
  5: {
    camps: [1, 2, 3, 4],
    more: [1, 5],
    makes: TREASURE_TICKET,
    amount: [2, 2, 3, 3, 4, 4],
    minutes: 480,
    fans: [400, 800, 1500, 2500, 4000, 6000],
    asks: [
      [FANS, [8]],
      [STREET, [4, 5]],
    ],
    bricks: 5000,
    wood: 1200,
  },
};

type Houses = [id: number, house: StreetFacility][];
const housesOf = (street: number): Houses =>
  (Object.entries(streetFacility.rows) as [string, StreetFacility][])
    .map(([id, house]): Houses[number] => [Number(id), house])
    .filter(([id]) => Math.floor(id / 100) === street);

function region(Streetid: number, level: number): StreetRegion {
  const { camps, more, makes, amount, minutes, fans, asks, bricks, wood } = streets[Streetid]!;
  const houses = housesOf(Streetid);
  const limit = floors[level - 1]!;
  const isTop = level === TOP_LEVEL;
  const condition = level % 2 || isTop ? undefined : asks[level / 2 - 1];
  const times = 4 ** (level - 1);
  const cost: Price[] = [[BRICKS, bricks * times]];
  // The first level comes before there is any wood.
  if (level > 1) cost.push([WOOD, (wood * times) / 4]);
  return {
    Streetid,
    lb: camps,
    afkAdd: more,
    afkUnlock: places,
    facility: houses.map(([id]) => id),
    facilityLimit: houses.map(() => limit),
    facilityLv: isTop ? 0 : houses.length * shownAt(limit),
    limitLv: condition?.[0],
    limitPar: condition && [...condition[1]],
    cost: isTop ? [] : cost,
    producetTmeBase: minutes * 60,
    produceBase: [makes, amount[level - 1]!],
    popBase: fans[level - 1]!,
  };
}

export default table<StreetRegion>(
  Object.fromEntries(
    Object.keys(streets).flatMap((street) =>
      Array.from({ length: TOP_LEVEL }, (_, i) => [100 * Number(street) + i + 1, region(Number(street), i + 1)]),
    ),
  ),
);
