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
/** Each side has two shops at the kerb in a round and one behind them: 11 to 14, 21 to 24 and so on up to 64. */
const places = [
  (art: string) => left(art, 125, 100),
  (art: string) => left(art, 125, 850),
  (art: string) => left(art, 390, 560),
  (art: string) => right(art, 135, 350),
  (art: string) => right(art, 135, 1100),
  (art: string) => right(art, 420, 60),
];

export default table<SceneDecoration>({
  1: thing("dash", middle, 60, 0, 250),
  2: thing("manhole", middle - 190, 1300, 60),
  3: thing("crossing", middle, 2185, 0, 2 * round),
  4: thing("arrow", middle + 175, 900, 0, 2 * round),
  5: thing("puddle", middle + 200, 400, 60, 2 * round),

  ...Object.fromEntries(
    places.flatMap((place, i) => shops.map((shop, j): [number, SceneDecoration] => [10 * i + j + 11, place(shop)])),
  ),

  101: left("snackTable", 110, 310),
  102: left("tree", 70, 500),
  103: left("lamp", 16, 690, 0),
  104: left("bicycle", 100, 1070),
  105: left("board", 50, 1150),
  106: left("bench", 80, 1230),
  107: left("lanterns", 130, 1310),
  108: left("lamp", 16, 1440, 0),
  121: left("tree", 400, 330, 60),
  122: left("catNap", 330, 800, 60),
  123: left("bush", 330, 1130, 60),
  124: left("crates", 380, 1290, 60),

  201: right("postbox", 50, 40, 0),
  202: right("hydrant", 30, 160, 0),
  203: right("crates", 110, 600),
  204: right("tree", 70, 760),
  205: right("bush", 60, 930),
  206: right("plant", 50, 1040, 0),
  207: right("lanterns", 70, 1330, 0),
  221: right("tree", 400, 560, 60),
  222: right("snackTable", 400, 840, 60),
  223: right("catNap", 390, 1140, 60),
  224: right("bench", 390, 1330, 60),
});
