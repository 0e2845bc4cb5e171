import { attr } from "#content/attr";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Vehicles that heroes ride. Lists by star start with the first. */
export interface Vehicle {
  name: string;
  /** Attributes, and for each star their values in the same order. */
  attr: number[];
  attrN: number[][];
  /** Per mille of attack and hit points, by star. */
  atkUp?: number[];
  hpUp?: number[];
  qu: number;
  /** What levels raise: 1 attack, 2 hit points, 3 both. */
  lx: 1 | 2 | 3;
  /** Its skill by star, a skillBase row. */
  effect: number[];
}

declare module "#content/tab" {
  interface Tables {
    weaponY: Table<Vehicle>;
  }
}

const stars = 10;
const byStar = (first: number) => Array.from({ length: stars }, (_, i) => first * (i + 1));
const vehicle = (name: string, qu: number, lx: 1 | 2 | 3, attribute: number, skill: number): Vehicle => ({
  name,
  qu,
  lx,
  attr: [attribute],
  attrN: byStar(5 * qu).map((value) => [value]),
  atkUp: lx === 2 ? undefined : byStar(4 * qu),
  hpUp: lx === 1 ? undefined : byStar(4 * qu),
  effect: Array(stars).fill(skill),
});

export default table<Vehicle>({
  107001: vehicle("电驴", 3, 1, attr.crit, 2001),
  107002: vehicle("三轮车", 3, 2, attr.guard, 2002),
  107003: vehicle("滑板", 4, 1, attr.dodge, 2003),
  107004: vehicle("共享单车", 2, 3, attr.hit, 2004),
  107005: vehicle("拖拉机", 5, 3, attr.damage, 2005),
});
