import { attr } from "#content/attr";
import { type AttrValue, each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import heroBase from "#content/tables/heroes/heroBase";
import type { Price } from "#content/tables/items/itemBuy";

/** Awakenings, six to a stage; the key is hero x 100 + awakening. */
export interface Awakening {
  stage: number;
  /** How large its mark is; 3 is the last of its stage. */
  size: 1 | 2 | 3;
  /** Steps until it is complete, and what each costs. */
  times: number;
  cost: Price[];
  /** Per mille for each step of progress, and once. */
  atk: number;
  hp: number;
  aA: number;
  hA: number;
  /** Power: per mille and as it stands, for each step and once. */
  bP: number;
  bPA: number;
  sP: number;
  sPA: number;
  /** Attributes for each step of progress, and once. */
  sA: AttrValue[];
  sAA: AttrValue[];
  /** Levels added to the hero's skills. */
  skill?: number;
  skillA?: number;
}

declare module "#content/tab" {
  interface Tables {
    heroHang: Table<Awakening>;
  }
}

const perStage = 6;
const stages = 5;
const times = 5;

/** Whatever the steps of an awakening have brought stays with the next. */
function awakening(fragment: number, id: number): Awakening {
  const stage = Math.ceil(id / perStage);
  const before = (id - 1) * times;
  return {
    stage,
    size: id % perStage === 0 ? 3 : id % 3 === 0 ? 2 : 1,
    times,
    cost: [[fragment, 10 * stage]],
    atk: 4,
    hp: 4,
    aA: 4 * before,
    hA: 4 * before,
    bP: 4,
    bPA: 4 * before,
    sP: 20,
    sPA: 20 * before,
    sA: [[attr.crit, 1]],
    sAA: [[attr.critDamage, 4 * (id - 1)]],
    skill: stage > 2 ? 1 : 0,
    skillA: stage > 4 ? 1 : 0,
  };
}

const heroes = Object.entries(heroBase.rows as { [id: number]: HeroBase }).filter(
  ([, { is, type }]) => is && type === 1,
);
export default table<Awakening>(
  Object.fromEntries(
    heroes.flatMap(([hero, { fr }]) =>
      Object.entries(each(1, perStage * stages, (id) => awakening(fr!, id))).map(([id, row]) => [
        100 * +hero + +id,
        row,
      ]),
    ),
  ),
);
