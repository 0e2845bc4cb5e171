import { attr } from "#content/attr";
import { HONEY } from "#content/items";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** A jar on the spice shelf. Ten of them make a shelf, and each takes a few tries. */
export interface UnionResearch {
  /** Tries until it is full. */
  times: number;
  /** The shelf that it stands on. */
  stage: number;
  /** What each try gives, and what all jars before it gave. */
  attr: AttrValue[];
  attrA: AttrValue[];
  /** The same in power. */
  ab: number;
  aBA: number;
  /** A try's price. */
  cost: Price;
  /** Where it stands, from the middle of the shelf, y up. */
  co: [x: number, y: number];
  /** 2: a large jar. */
  size: 1 | 2;
  /** Its picture below "tex/kitchen/". */
  icon: string;
}

declare module "#content/tab" {
  interface Tables {
    unionResearch: Table<UnionResearch>;
  }
}

const JARS = 40;
const SHELF = 10;
const TRIES = 5;
const POWER = 4;
/** By turns. */
const gains: AttrValue[] = [
  [attr.hp, 150],
  [attr.atk, 12],
  [attr.def, 2],
  [attr.crit, 1],
];
const spices = ["salt", "pepper", "leaf", "onion", "ginger", "nut", "olive", "sprout", "clover", "star"];
/** From the lowest board up, to and fro; the last one stands alone on top. */
const places: [x: number, y: number][] = [
  [-210, -330],
  [0, -330],
  [210, -330],
  [210, -110],
  [0, -110],
  [-210, -110],
  [-210, 110],
  [0, 110],
  [210, 110],
  [0, 330],
];
const BIG = new Set([5, 10]);

export default table<UnionResearch>(
  Object.fromEntries(
    Array.from({ length: JARS }, (_, before): [number, UnionResearch] => {
      const place = (before % SHELF) + 1;
      const turns = (i: number) => Math.ceil((before - i) / gains.length);
      return [
        before + 1,
        {
          // The very last one only says that there is no more.
          times: before + 1 < JARS ? TRIES : 1,
          stage: Math.floor(before / SHELF) + 1,
          attr: [gains[before % gains.length]!],
          attrA: gains.map(([attribute, value], i) => [attribute, value * TRIES * turns(i)]),
          ab: POWER,
          aBA: POWER * TRIES * before,
          cost: [HONEY, 4 + 2 * Math.floor(before / SHELF)],
          co: places[place - 1]!,
          size: BIG.has(place) ? 2 : 1,
          icon: `spice/${spices[place - 1]}`,
        },
      ];
    }),
  ),
);
