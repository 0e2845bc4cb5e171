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

/** Fights have their lane a little farther left, and narrower. */
const laneMiddle = middle - 28;
const half = 341;
/** How far one has to go up the street while one goes so far along it. */
const up = 0.9138;
/** Along the edges of a lane, one joining the next; the right ones begin half a piece later. */
const edges = (art: string, away: number, length: number, other = art): SceneDecoration[] => [
  thing(art, laneMiddle - half - away, up * length, 0, up * length),
  thing(other, laneMiddle + half + away, 1.5 * up * length, 0, up * length),
];
const lies = (art: string, x: number, first: number, every = round) => thing(art, laneMiddle + x, first, 0, every);
const beside = (art: string, x: number, first: number) => thing(art, laneMiddle + x + Math.sign(x) * half, first, 20);

/** By the number of the ground in mapInfo. What has words or moves is never far from the lane. */
const fields: Readonly<Record<number, readonly SceneDecoration[]>> = {
  11: [
    ...edges("partition", 8, 150),
    lies("blinds", 20, 200, 500),
    beside("cubicle", -130, 150),
    beside("cooler", -50, 390),
    beside("printer", -120, 560),
    beside("deskNap", -130, 800),
    beside("plant", -60, 1000),
    beside("cubicle", -140, 1250),
    beside("cubicle", 150, 100),
    beside("plant", 70, 330),
    beside("wastebasket", 90, 450),
    beside("deskNap", 160, 700),
    beside("cooler", 60, 900),
    beside("cubicle", 150, 1120),
    beside("printer", 130, 1340),
  ],
  12: [
    ...edges("barrier", 36, 210),
    lies("pawLeft", -100, 100, 500),
    lies("pawRight", 110, 350, 500),
    lies("crack", -210, 700),
    lies("crack", 190, 1330),
    beside("lostCat", -140, 200),
    beside("cone", -110, 480),
    beside("bentLamp", -150, 800),
    beside("lostWheel", -130, 1150),
    // Not on the right, where the buttons are.
    beside("lostCat", -140, 950),
    beside("bentLamp", 120, 250),
    beside("cone", 110, 520),
    beside("lostWheel", 190, 640),
    beside("cone", 160, 1300),
  ],
  13: [
    ...edges("ringCorner", 12, 230),
    lies("arenaRing", 0, 250, 750),
    beside("fanRaccoon", -100, 100),
    beside("fanBag", -180, 250),
    beside("fanCrab", -110, 470),
    beside("gong", -140, 760),
    beside("fanSock", -110, 1050),
    beside("fanBag", -120, 1290),
    beside("gong", 160, 150),
    beside("stool", 80, 380),
    beside("bucket", 150, 430),
    beside("fanSock", 120, 660),
    beside("fanRaccoon", 210, 800),
    beside("glove", 110, 980),
    beside("fanCrab", 130, 1200),
  ],
  14: [
    ...edges("bannerBlue", 16, 260, "bannerRed"),
    lies("nightDash", 0, 60, 250),
    beside("lanterns", -210, 300),
    beside("drum", -180, 850),
    beside("catNap", -190, 1250),
    beside("catNap", 130, 420),
    beside("drum", 190, 620),
    beside("lanterns", 200, 1050),
  ],
  15: [
    ...edges("footlight", 5, 116),
    ...edges("fansRed", 0, 156, "fansBlue"),
    lies("star", 0, 250, 750),
    lies("confetti", 0, 500, 500),
  ],
  16: [
    ...edges("crate", 30, 110),
    lies("splatRed", -180, 150, 750),
    lies("splatGreen", 170, 480, 750),
    lies("pebbles", 0, 330, 375),
    beside("tentBlue", -170, 150),
    beside("ladle", -150, 480),
    beside("vegetables", -130, 780),
    beside("tentBlue", -190, 1150),
    beside("vegetables", 130, 100),
    beside("tentRed", 180, 420),
    beside("ladle", 140, 760),
    beside("tentRed", 190, 1230),
  ],
  17: [
    ...edges("railing", 6, 96),
    lies("route", 220, 100, 250),
    lies("pin", 215, 700),
    lies("signpost", -240, 350),
    beside("ducks", -150, 130),
    beside("boat", -170, 600),
    beside("ducks", -200, 1050),
    beside("boat", 170, 300),
    beside("ducks", 130, 800),
    beside("boat", 190, 1200),
  ],
};
const rowOf = (ground: number, i: number) => 1000 * ground + i;
/** The rows of what drifts by on such a ground. */
export const driftingOn = (ground: number): number[] => (fields[ground] ?? []).map((_, i) => rowOf(ground, i));

export default table<SceneDecoration>({
  ...Object.fromEntries(Object.entries(fields).flatMap(([n, all]) => all.map((row, i) => [rowOf(+n, i), row]))),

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
  // Somebody came for the show.
  109: left("gourmet", 30, 1378, 0),
  110: left("seat", -62, 1370, 0),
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
