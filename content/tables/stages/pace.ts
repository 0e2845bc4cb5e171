import { levelBy } from "#content/levels";
import { each } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { endStage, firstStage, laterGuns, starEvery, team } from "#content/tables/stages/stage";
import { STREAMERS_FROM } from "#content/tables/streamers/vtuber";
import type { Treasure } from "#content/tables/treasures/treasure";
import treasure from "#content/tables/treasures/treasure";

/** What a player has by a stage of the main line. Stages are balanced for it, and the costs of growth make it true. */
export interface Pace {
  /** Level of the lord, who carries the main gun. */
  lord: number;
  /** Heroes on the formation's seats, in the order of their seats. */
  heroes: number[];
  /** Who has come, too, and waits beside them. */
  bench: number[];
  level: number;
  /** Stage and star of the heroes. */
  stage: number;
  star: number;
  /** Level of the equipment on all seats. */
  gear: number;
  /** Who has been found, all at one star, and the last row of the album that they have filled. */
  treasures: number[];
  treasureStar: number;
  album: number;
  /** Steps of the mine's science. */
  science: number;
  /** Level of those who teach in the schools; 0: none is open yet. */
  teachers: number;
  /** Levels that the first streamer has gained; the others follow. */
  streamers: number;
  /** Main guns that are here. */
  guns: number;
  /** How many heroes ride something, and its star; how many own items are awake, and their level. */
  rides: [heroes: number, star: number];
  ownItems: [heroes: number, level: number];
  /** Level of the heroes' handbook. */
  handbook: number;
  /** Level of all ingredients in the guild's test kitchen. */
  kitchen: number;
}

declare module "#content/tab" {
  interface Tables {
    pace: Table<Pace>;
  }
}

/** From which stages on the player can have so many heroes: they sleep in the chests. */
const arrivals = [3, 4, 6, 8, 10, 14];
/** When all seats are taken, somebody to choose from: before long one of each camp. */
const bench: [hero: number, from: number][] = [
  [106, 15],
  [121, 19],
  [110, 24],
  [120, 28],
];

/** Where growth ends; after that only the enemies change. */
const TOP = {
  stage: 20,
  star: 30,
  gear: 80,
  treasureStar: 5,
  album: 30,
  science: 53,
  teachers: 30,
  streamers: 71,
  rideStar: 6,
  ownItem: 10,
  handbook: 75,
  kitchen: 30,
};

/** The guide brings the lord to the first level that counts after the first victory, and heroes soon catch up. */
const [LORD_FROM, HEROES_FROM] = [2, 5];
const levelFrom = (from: number, n: number) => (n < from ? 1 : levelBy(n));

/** What equipment is paid with comes slowly until the inspector has been here, who brings a lot at once. */
const INSPECTED = 17;
const gearBy = (n: number) => {
  const later = n - INSPECTED;
  if (later <= 0) return Math.min(Math.max(n - 6, 1), 7);
  return Math.min(Math.floor(Math.max(13 + 0.6 * later, 7 + 0.8 * later)), TOP.gear);
};

/** Appraisals begin with the twelfth stage. The album gives the twins; after them anybody may come. */
const [APPRAISED, TWINS] = [12, [108021, 108022]];
const strangers = (Object.values(treasure.rows) as Treasure[]).flatMap(({ id, hide, card, qu }) =>
  hide && !card && qu < 7 && !TWINS.includes(id) ? [id] : [],
);
const STRIDE = 17;
const collection = [...TWINS, ...strangers.map((_, i) => strangers[(i * STRIDE) % strangers.length]!)];
const found = (n: number) => (n < APPRAISED ? 0 : Math.floor(2 + 0.4 * (n - APPRAISED)));

/** The mine opens with the 34th stage; it takes long after that. */
const MINE = 34;
const studied = (n: number) => Math.min(Math.max(Math.floor(0.23 * (n - MINE)), 0), TOP.science);

/** The first school opens with the 54th stage; whoever is here by then teaches there. */
const SCHOOLS = 54;
const taught = (n: number) => (n < SCHOOLS ? 0 : Math.min(Math.floor(1 + 0.14 * (n - SCHOOLS)), TOP.teachers));

/** The first streamer comes with the stage that opens the studio, the last one is complete long after. */
const joined = (n: number) =>
  n < STREAMERS_FROM ? 0 : Math.min(Math.floor(2 + 0.2 * (n - STREAMERS_FROM)), TOP.streamers);

/** Vehicles and own items begin when their first parts have come together, and new ones join them slowly. */
const [RIDES, OWN_ITEMS, TEAM] = [23, 26, 6];
const ridden = (n: number): Pace["rides"] =>
  n < RIDES
    ? [0, 1]
    : [Math.min(1 + Math.floor((n - RIDES) / 16), TEAM), Math.min(1 + Math.floor(n / 60), TOP.rideStar)];
const awake = (n: number): Pace["ownItems"] =>
  n < OWN_ITEMS
    ? [0, 0]
    : [Math.min(1 + Math.floor((n - OWN_ITEMS) / 24), TEAM), Math.min(1 + Math.floor(n / 40), TOP.ownItem)];
/** The guild comes with the twentieth stage. */
const GUILD = 20;

/** Then level by level, each stage of growth as soon as it can be taken, and stars as their fragments come. */
export default table<Pace>(
  each(firstStage, endStage, (id) => {
    const n = id - firstStage + 1;
    const level = levelFrom(HEROES_FROM, n);
    return {
      lord: levelFrom(LORD_FROM, n),
      heroes: team.slice(0, arrivals.filter((from) => from <= n).length),
      bench: bench.filter(([, from]) => from <= n).map(([hero]) => hero),
      level,
      stage: Math.min(Math.max(0, Math.floor((level - 4) / 6)), TOP.stage),
      star: Math.min(Math.max(1, Math.floor(n / starEvery)), TOP.star),
      gear: gearBy(n),
      treasures: collection.slice(0, found(n)),
      treasureStar: Math.min(1 + Math.floor(n / 45), TOP.treasureStar),
      album: found(n) && Math.min(Math.floor(n / 7), TOP.album),
      science: studied(n),
      teachers: taught(n),
      streamers: joined(n),
      guns: 1 + laterGuns.filter(([, from]) => from <= n).length,
      rides: ridden(n),
      ownItems: awake(n),
      handbook: Math.floor(Math.min(0.6 * n, 5 + 0.35 * n, 22 + 0.18 * n, TOP.handbook)),
      kitchen: Math.min(Math.max(Math.ceil((n - GUILD) / 10), 0), TOP.kitchen),
    };
  }),
);
