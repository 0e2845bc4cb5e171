import { CLAIM_SLIP, GOLDEN_THREAD } from "#content/items";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import weaponY from "#content/tables/gear/weaponY";

/** Fragments that make something whole. */
export interface Compose {
  /** So many of `material` make one `result`. */
  num: number;
  material: number;
  result: number;
  /** The most at once. */
  max: number;
  /** The feature that must be open, a row of systemOpen. */
  condition?: number;
}

declare module "#content/tab" {
  interface Tables {
    compose: Table<Compose>;
  }
}

/** Their parts have the same number in a range of their own. */
const vehicles = Object.keys(weaponY.rows).map((id): [number, Compose] => {
  const result = Number(id);
  return [result + 6000, { num: 30, material: result + 6000, result, max: 99 }];
});

/** What the heroes' own items need. */
const scraps = [CLAIM_SLIP, GOLDEN_THREAD].map((result): [number, Compose] => [
  result + 1000,
  { num: 10, material: result + 1000, result, max: 999 },
]);

export default table<Compose>(Object.fromEntries([...vehicles, ...scraps]));
