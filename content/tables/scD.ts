import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Brings one kind of thing that drifts by with the street, again and again. */
export interface SceneDecoration {
  /** The effect that shows it. */
  art: string;
  /** Way until the first one, from one to the next, and what chance adds to it; 9.444 for a unit of the street's height. */
  time1: number;
  p1: number;
  p2: number;
  /** Where it appears, and how far chance moves it; units from the lower left corner of the field. */
  x1: number;
  y1: number;
  dX: number;
  dY: number;
  /** Degrees. */
  a?: number;
  /** Which of the tower's colours it takes. */
  ci?: number;
}

declare module "#content/tab" {
  interface Tables {
    scD: Table<SceneDecoration>;
  }
}

const perUnit = 9.444;
/** Everything appears above what the camera ever shows. Up there the road has its middle at this x and is 350 wide to each side. */
const top = 2560;
const middle = 1366;
const every = (units: number, chance = 0, first = units) => ({
  time1: Math.round(first * perUnit),
  p1: Math.round(units * perUnit),
  p2: Math.round(chance * perUnit),
});
const road = (art: string, x: number, units: number, first: number): SceneDecoration => ({
  art,
  ...every(units, 0, first),
  x1: middle + x,
  y1: top,
  dX: 0,
  dY: 0,
});
/** Left and right pavement: `away` from the kerb, `wide` the room that chance has. */
const beside = (
  side: -1 | 1,
  art: string,
  away: number,
  wide: number,
  [units, chance, first]: [number, number, number],
): SceneDecoration => ({
  art,
  ...every(units, chance, first),
  x1: side < 0 ? middle - 350 - away - wide : middle + 350 + away,
  y1: top,
  dX: wide,
  dY: 0,
});

export default table<SceneDecoration>({
  1: road("dash", 0, 260, 60),
  2: road("manhole", -170, 1900, 700),
  3: road("crossing", 0, 3400, 2100),

  // Shops on the left, then on the right.
  11: beside(-1, "shopTea", 110, 20, [1500, 80, 200]),
  12: beside(-1, "shopNoodles", 120, 20, [1500, 80, 950]),
  13: beside(-1, "shopGrill", 110, 20, [1700, 90, 560]),
  14: beside(-1, "shopNight", 120, 20, [1800, 90, 1300]),
  21: beside(1, "shopGrill", 130, 20, [1500, 80, 420]),
  22: beside(1, "shopNight", 130, 20, [1500, 80, 1170]),
  23: beside(1, "shopNoodles", 330, 20, [1900, 80, 800]),
  24: beside(1, "shopTea", 130, 20, [1500, 80, 420]),
  25: beside(1, "shopNoodles", 130, 20, [1600, 80, 1170]),
  26: beside(1, "shopNight", 330, 20, [1900, 80, 800]),

  31: beside(-1, "tree", 30, 30, [750, 60, 580]),
  32: beside(1, "tree", 40, 30, [750, 60, 800]),
  33: beside(-1, "lamp", 14, 0, [900, 0, 330]),
  34: beside(1, "hydrant", 20, 10, [1300, 300, 640]),
  35: beside(-1, "bench", 60, 20, [900, 200, 700]),
  36: beside(1, "bush", 40, 40, [640, 200, 300]),
});
