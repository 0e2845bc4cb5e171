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
const kerb = 350;
/** After this way the street looks the same again, so that nothing ever stands in anything. */
const round = 1500;

const thing = (art: string, x: number, first: number, chance = 0, every = round): SceneDecoration => ({
  art,
  time1: Math.round(first * perUnit),
  p1: Math.round(every * perUnit),
  p2: 0,
  x1: x - chance / 2,
  y1: top,
  dX: chance,
  dY: 0,
});
/** On the left and right pavement, so far from the kerb. */
const left = (art: string, away: number, first: number, chance = 20) => thing(art, middle - kerb - away, first, chance);
const right = (art: string, away: number, first: number, chance = 20) =>
  thing(art, middle + kerb + away, first, chance);

const shops = ["shopTea", "shopNoodles", "shopGrill", "shopNight"];
/** Each side has two shops in a round: 11 to 14 and 21 to 24 on the left, 31 to 34 and 41 to 44 on the right. */
const places = [
  (art: string) => left(art, 125, 100),
  (art: string) => left(art, 125, 850),
  (art: string) => right(art, 135, 350),
  (art: string) => right(art, 135, 1100),
];

export default table<SceneDecoration>({
  1: thing("dash", middle, 60, 0, 250),
  2: thing("manhole", middle - 170, 1300, 60),
  3: thing("crossing", middle, 2185, 0, 2 * round),

  ...Object.fromEntries(
    places.flatMap((place, i) => shops.map((shop, j): [number, SceneDecoration] => [10 * i + j + 11, place(shop)])),
  ),

  51: left("tree", 70, 500),
  52: left("lamp", 16, 690, 0),
  53: left("bench", 80, 1230),
  54: left("tree", 400, 330, 60),
  55: left("bush", 330, 1130, 60),
  56: left("lamp", 16, 1440, 0),
  61: right("tree", 70, 760),
  62: right("hydrant", 30, 160, 0),
  63: right("bush", 60, 930),
  64: right("tree", 400, 560, 60),
  65: right("bench", 390, 1330, 60),
});
