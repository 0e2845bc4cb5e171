import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How main guns shoot. */
export interface MainGun {
  /** 1 single, 2 a scattered burst (cells of scatter), 3 a fan (degrees apart), 4 at a point, 5 at the target. */
  dt: [behaviour: 1 | 2 | 3 | 4 | 5, parameter?: number];
  /** Damage of a bullet in percent. */
  dk: number;
  /** Percent added against a kind of pawn. */
  increase?: [pawnType: number, percent: number][];
  /** Percent added and taken for every cell of distance, and their caps. */
  hin?: [perCell: number, cap: number];
  hde?: [perCell: number, cap: number];
  /** A bonus bullet with every n-th shot: its row, n, damage in percent (100 when absent), speed in cells a second. */
  addFe?: [bullet: number];
  addTimes?: number;
  addA?: number;
  addFs?: number;
  /** Bullets and their speed in place of the art's. */
  fe?: number[];
  fs?: number;
  /** Bullets of a burst and the ticks between them, or of a fan. */
  bn?: [bullets: number, ticks?: number];
  /** Effect of the shot and its size in percent. */
  effRplc?: string;
  eRSc?: number;
  /** Its skills, rows of skillBase. */
  skill: number[];
}

declare module "#content/tab" {
  interface Tables {
    mainGun: Table<MainGun>;
  }
}

/** A gun's rows follow its stars. */
export default table<MainGun>({
  // Popcorn: one at a time, then a handful, then the whole pan.
  10000: { dt: [1], dk: 100, skill: [10000] },
  10001: {
    dt: [2, 1.5],
    dk: 40,
    bn: [3, 2],
    addFe: [10002],
    addTimes: 6,
    skill: [10000, 10001],
    effRplc: "pop",
    eRSc: 100,
  },
  10002: {
    dt: [3, 8],
    dk: 38,
    bn: [5],
    addFe: [10003],
    addTimes: 4,
    addA: 150,
    addFs: 16,
    increase: [[3, 20]],
    skill: [10000, 10001, 10002],
    effRplc: "pop",
    eRSc: 150,
  },
  // Soda: never misses, better from afar, and at last goes through everyone.
  10010: { dt: [5], dk: 110, hin: [1, 20], skill: [10010] },
  10011: { dt: [5], dk: 130, hin: [2, 30], skill: [10010, 10011] },
  10012: {
    dt: [4],
    dk: 120,
    fe: [10012],
    fs: 26,
    hde: [1, 10],
    skill: [10010, 10011, 10012],
    effRplc: "fizz",
    eRSc: 120,
  },
});
