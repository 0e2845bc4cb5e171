import { attr } from "#content/attr";
import { CLAIM_SLIP, GOLDEN_THREAD } from "#content/items";
import type { AttrValue } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** The item that only one hero can have; the key is the hero. */
export interface OwnItem {
  name: string;
  /** Its picture, asleep and awake: tex/own/<p2>. */
  p2: string;
  /** Stars that the hero needs before it can wake up. */
  ns: number;
  /** The highest level. */
  max: number;
  /** What waking it up costs, and the scraps that make up for what is missing. */
  cost: Price;
  debris: number;
  /** Its first row of heroExclusiveUp. */
  begin: number;
  qu: number;
  /** The skill with which it wakes up; then the levels that bring another one. */
  skill: number;
  sul: number[];
  sus: number[];
  /** What it will give once it is awake, as in heroExclusiveUp. */
  atk: number;
  def: number;
  hp: number;
  sA: AttrValue[];
}

declare module "#content/tab" {
  interface Tables {
    heroExclusive: Table<OwnItem>;
  }
}

/** Their number in the order of their heroes is part of their skills' numbers, too. */
const own: [name: string, picture: string][] = [
  ["双人外卖箱", "box"],
  ["祖传汤勺", "ladle"],
  ["万能扳手", "wrench"],
  ["变压器", "transformer"],
  ["金腰带", "belt"],
  ["长柄伞", "umbrella"],
  ["会响的礼帽", "hat"],
  ["保温杯", "mug"],
  ["保温壶", "thermos"],
];
const [FIRST_HERO, LEVELS] = [101, 10];
const scrapsOf = (item: number) => item + 1000;
/** Levels that bring a skill. */
const learns = [5, LEVELS];
/** The skill that an item has at a level. */
const skillAt = (n: number, level: number) => 2100 + 10 * learns.filter((at) => at <= level).length + n;
/** What a level is worth, in per mille. */
const worth = (level: number) => {
  const share = 20 + 8 * level;
  return { atk: share, def: share, hp: share, sA: [[attr.damage, 5 + 5 * level]] as AttrValue[] };
};

/** What each level of each item is made of; the key is hero x 100 + level. */
export const levels = Object.fromEntries(
  own.flatMap((_, i) =>
    Array.from({ length: LEVELS + 1 }, (_, level) => {
      const item = level < learns[0]! ? CLAIM_SLIP : GOLDEN_THREAD;
      const cost: Price = [item, level < learns[0]! ? 2 + level : level - 3];
      return [
        100 * (FIRST_HERO + i) + level,
        {
          ...worth(level),
          bP: 20 + 8 * level,
          sP: 50 * level,
          skill: skillAt(i + 1, level),
          star: Math.ceil(level / 2),
          qu: 4 + Math.floor(level / 4),
          ...(level < LEVELS && { cost, debris: scrapsOf(item) }),
        },
      ];
    }),
  ),
);

export default table<OwnItem>(
  Object.fromEntries(
    own.map(([name, p2], i) => [
      FIRST_HERO + i,
      {
        name,
        p2,
        ns: 3,
        max: LEVELS,
        qu: 4,
        cost: [CLAIM_SLIP, 3],
        debris: scrapsOf(CLAIM_SLIP),
        begin: 100 * (FIRST_HERO + i),
        skill: skillAt(i + 1, 0),
        sul: learns,
        sus: learns.map((level) => skillAt(i + 1, level)),
        ...worth(0),
      },
    ]),
  ),
);
