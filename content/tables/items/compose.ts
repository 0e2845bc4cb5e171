import type { Table } from "#content/tab";
import { table } from "#content/table";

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

const vehicle = (n: number): Compose => ({ num: 30, material: 113000 + n, result: 107000 + n, max: 99 });

export default table<Compose>({
  113001: vehicle(1),
  113002: vehicle(2),
  113003: vehicle(3),
  113004: vehicle(4),
  113005: vehicle(5),
});
