// What is special about each ten stages of the main line, from the eleventh on, and about every round after the hundredth.
import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import { around, boss, type Coming, come, firstWaves, stand, type Waves } from "#content/waves";

/** Ten stages each. */
const SIZE = 10;
/** A round goes once through all places, ten of them make the main line. */
export const ROUND = 100;
export const STAGES = 1000;

interface Place {
  name: string;
  /** Who walks here: three kinds in turn, and a swarm. None looks like the carrier. */
  crowd: [a: number, b: number, c: number, swarm: number];
  /** Who carries its rule, and the giant who comes along. */
  carrier?: number;
  guest: number;
  /** Whom it ends with. */
  boss: number;
  /** Everybody comes around one corner. */
  queue?: true;
  /** Explains a rule that nobody carries: a row of prompt. */
  sign?: number;
  /** Carriers from elsewhere come along, other ones from its fourth and from its seventh stage on. */
  company?: readonly [Company, Company];
  /** Seconds between its waves, for its own people only. */
  time?: number[];
  /** What its stages have of it. */
  row?: PlaceRow;
}
interface Company {
  carrier: number;
  /** Two rules meet: a row of prompt says what helps. */
  sign: number;
}
/** Fields of a stage. */
interface PlaceRow {
  gqbd?: AttrValue[];
  time?: number[];
  gully?: number;
  help?: [npc: number, ms: number, x: number, y: number];
}
const DARK = 335;
const places: Place[] = [
  // Here everybody learns, and has waves of its own on the first ten stages. Later Grandma helps whoever comes home.
  { name: "菜市场", crowd: [206, 202, 201, 211], guest: 212, boss: 221, row: { help: [109, 12000, 22, 28] } },
  // One queue, today from the left, tomorrow from the right.
  { name: "老街口", crowd: [206, 204, 205, 210], guest: 213, boss: 311, queue: true, sign: 341 },
  // Who is fed does not fall.
  { name: "美食街", crowd: [209, 205, 201, 210], carrier: 331, guest: 218, boss: 312 },
  // One train after the other, and nobody between them: whoever casts at once waters an empty street.
  {
    name: "地铁站",
    crowd: [206, 201, 207, 211],
    guest: 215,
    boss: 313,
    sign: 342,
    time: [18, 18, 18],
    row: { gqbd: [[attr.speed, 700]] },
  },
  // Heroes do not see what stands in the dark.
  { name: "夜市", crowd: [205, 207, 204, 210], carrier: DARK, guest: 216, boss: 314 },
  // Nobody under the lid feels anything.
  {
    name: "商场门前",
    crowd: [201, 203, 206, 211],
    carrier: 332,
    guest: 214,
    boss: 315,
    company: [
      { carrier: 331, sign: 349 },
      { carrier: DARK, sign: 350 },
    ],
  },
  // What falls here bursts.
  {
    name: "火车站",
    crowd: [206, 208, 202, 210],
    carrier: 333,
    guest: 219,
    boss: 316,
    company: [
      { carrier: 332, sign: 355 },
      { carrier: DARK, sign: 356 },
    ],
  },
  // The pigeons have our lunch: whoever knocks over a basket eats.
  {
    name: "小公园",
    crowd: [202, 207, 209, 211],
    carrier: 337,
    guest: 212,
    boss: 317,
    company: [
      { carrier: 331, sign: 343 },
      { carrier: DARK, sign: 344 },
    ],
  },
  // A hall of mirrors.
  {
    name: "游乐场",
    crowd: [204, 208, 203, 210],
    carrier: 334,
    guest: 220,
    boss: 318,
    company: [
      { carrier: 332, sign: 345 },
      { carrier: 333, sign: 346 },
    ],
  },
  // A circle before the shop, and the tide that takes everybody.
  {
    name: "老码头",
    crowd: [207, 205, 203, 210],
    carrier: 336,
    guest: 217,
    boss: 319,
    company: [
      { carrier: 334, sign: 347 },
      { carrier: 331, sign: 348 },
    ],
    row: { gully: 9000 },
  },
];
const placeOf = (n: number): Place => places[Math.floor((n - 1) / SIZE) % places.length]!;
export const placeName = (n: number): string => placeOf(n).name;
/** Stage n of the main line, by its place in its round of a hundred. */
export const inRound = (n: number): number => ((n - 1) % ROUND) + 1;

/** Ten scenes that every place plays with its own people: so many carriers in each wave, and what else is special. */
interface Scene {
  carriers: number[];
  guests: number[];
  swarm?: number[];
  /** Two alarm clocks stand in the way. */
  alarm?: number;
  /** Any boss, or the place's own. */
  boss?: "any" | "own";
}
const scenes: Scene[] = [
  { carriers: [1, 0, 1, 2], guests: [1] },
  { carriers: [1, 2, 0, 2], guests: [2], swarm: [3] },
  { carriers: [0, 1, 2, 2], guests: [0, 3], alarm: 1 },
  { carriers: [1, 2, 1, 3], guests: [2], swarm: [1, 3] },
  { carriers: [1, 2, 1], guests: [1], boss: "any" },
  { carriers: [2, 0, 2, 2], guests: [1], swarm: [0, 2] },
  { carriers: [2, 1, 3, 2], guests: [1, 3] },
  { carriers: [0, 3, 0, 3], guests: [0, 2], swarm: [1, 3] },
  { carriers: [2, 2, 3, 3], guests: [0, 2], swarm: [3] },
  { carriers: [1, 2, 2], guests: [1], swarm: [2], boss: "own" },
];
const sceneOf = (n: number): Scene => scenes[(n - 1) % SIZE]!;
const ALARM = 232;
const anyBoss = [221, 222, 223];
const bossOf = (n: number): number | undefined => {
  const who = sceneOf(n).boss;
  return who && (who === "own" ? placeOf(n).boss : anyBoss[n % anyBoss.length]!);
};

/** On which stages of a place its company changes. */
const [SECOND, THIRD] = [4, 7];
const companyAt = (n: number): Company | undefined => {
  const at = ((n - 1) % SIZE) + 1;
  return at < SECOND || at === SIZE ? undefined : placeOf(n).company?.[at < THIRD ? 0 : 1];
};
/** Who visits the street after its first round, by place: the first of ten rows of prompt. */
const VISITS = 361;
/** What is explained on a stage, beside whoever is new: the rule of its place, and every meeting of two rules. */
export function signAt(n: number): number[] {
  const at = ((n - 1) % SIZE) + 1;
  const visit = visitors(n);
  if (visit) return at === 1 ? [VISITS + places.indexOf(visit)] : [];
  const { sign } = placeOf(n);
  const company = at === SECOND || at === THIRD ? companyAt(n) : undefined;
  return [...(sign && at === 1 ? [sign] : []), ...(company ? [company.sign] : [])];
}

/** One by one, for what is given to one of a group is given to all of it. */
const carriersOf = (who: number, count: number): Coming[] => {
  if (who === DARK) return count ? [stand(who, count, "shade")] : [];
  return Array.from({ length: count }, () => come("above", [who, 1]));
};

/** The waves of a stage from 11 on; every round of a hundred has them again. */
function wavesOf(n: number): Waves {
  const { crowd, carrier, guest, queue, time } = placeOf(n);
  const scene = sceneOf(n);
  const [a, b, c, swarm] = crowd;
  const last = bossOf(n);
  const company = companyAt(n);
  // Three trains a stage.
  const first = time ? scene.carriers.length - 3 : 0;
  return scene.carriers
    .map((count, wave) => {
      const size = SIZE - 1 + wave + (time ? 4 : 0);
      // On later stages of the place the queue changes sides.
      const side = (n + (n % SIZE > 5 ? wave : 0)) % 2 ? "left" : "right";
      const coming: Coming[] = queue ? [a, b, c].map((who) => come(side, [who, 2 * size])) : around(size, a, b, c);
      // Company has every other wave for itself.
      const who = wave % 2 ? (company?.carrier ?? carrier) : carrier;
      if (who) coming.push(...carriersOf(who, count));
      if (scene.alarm === wave) coming.push(stand(ALARM, 2));
      if (scene.guests.includes(wave)) coming.push(boss(guest));
      if (scene.swarm?.includes(wave)) coming.push(come("below", [swarm, 26]));
      if (last && wave === 2) coming.push(boss(last));
      return coming;
    })
    .slice(first);
}
/** All lists of waves: a round's, and the market's own for whoever comes home. */
export const lists: readonly Waves[] = Array.from({ length: ROUND + SIZE }, (_, i) => firstWaves[i] ?? wavesOf(i + 1));
/** Which of them a stage has. */
export const listOf = (n: number): number => (n > ROUND && inRound(n) <= SIZE ? ROUND + inRound(n) : inRound(n)) - 1;
/** ms from the start of a wave to its parts. A train is late on purpose: the popcorn rain is ready just before the first one. */
export function timeOf(list: number, part: number): number {
  if (list < SIZE) return 3000 * part;
  return placeOf(list + 1).time ? 6000 + 700 * part : 2500 * part;
}

/** In round r, from stage 100 r + 1 on, the people of the place r further on come to visit: two rules meet. */
const visitors = (n: number): Place | undefined => {
  const round = Math.floor((n - 1) / ROUND);
  return round % places.length ? places[(Math.floor((n - 1) / SIZE) + round) % places.length] : undefined;
};
/** What a stage has of its place, and of its visitors'. */
export function placeRow(n: number): PlaceRow {
  if (n <= SIZE) return {};
  const { time, row: own } = placeOf(n);
  const others = visitors(n)?.row;
  const row = { ...others, ...own };
  if (time) row.time = time;
  if (own?.gqbd && others?.gqbd) row.gqbd = [...own.gqbd, ...others.gqbd];
  return row;
}

/** Whose place the visitors take on stage n, the same for ten stages: no two are alike before the thousandth. */
export function replaceIn(n: number): [pawn: number, by: number][] {
  const own = placeOf(n);
  const other = visitors(n);
  if (!other) return [];
  // What stands in the dark cannot walk.
  const carrier = other.carrier === DARK ? undefined : other.carrier;
  return [
    ...own.crowd.map((pawn, i): [number, number] => [pawn, other.crowd[i]!]),
    [own.guest, carrier ?? other.guest],
    [own.boss, other.boss],
  ];
}
/** The bosses of a stage, if it has any. */
export function bossesOf(n: number): number[] {
  if (n <= SIZE) return firstBosses[n] ?? [];
  const boss = bossOf(n);
  const by = replaceIn(n).find(([pawn]) => pawn === boss)?.[1];
  return boss ? [by ?? boss] : [];
}
const firstBosses: { [n: number]: number[] } = { 5: [225], 10: [226] };
