// Six heroes against a crowd that neither kills nor dies, for measuring. Its heroes, enemies and skills are its own: what
// the game's do changes with every season, and would move the figures.
import { attr } from "#content/attr";
import type { TableData } from "#content/tab";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import type { BattleInfo, SkillEntry } from "../../GamePlay/battle/sim/types";

/**
 * Must divide evenly among the five kinds: 150 / 5 gives the first wave of each kind 30 enemies.
 */
export const pawns = 150;
/** ms */
export const length = 180_000;

const TRIAL = 1;
const kinds = [1, 2, 3, 4, 5];
const [FIRST, NEXT] = [0, 15_000];

/** Those whom the street carries off are replaced. */
const waves = kinds.flatMap((kind) => {
  const x = 8 + 3 * kind;
  // Ids stay apart while a kind has fewer than a hundred waves: kind 2 at 30,000 ms is 202, and
  // the last of kind 5 is 511.
  const wave = (time: number, count: number) => ({
    id: 100 * kind + time / NEXT,
    time,
    npc: [[kind, count]],
    rank: 2,
    area: [x, 12, x + 3, 47],
  });
  // One enemy every 15 seconds: 180,000 / 15,000 - 1 = 11 waves, from 15,000 to 165,000 ms. The
  // subtraction leaves out the one that would come just as the battle ends.
  const later = Array.from({ length: length / NEXT - 1 }, (_, i) => wave((i + 1) * NEXT, 1));
  return [wave(FIRST, pawns / kinds.length), ...later];
});
/**
 * What makes the crowd last: each kind gets an hp entry of 1e12 and an atk entry of -1e6, far
 * beyond the 130 and 26 in its own row. The list of waves and sj follow the constants above.
 */
const trial = {
  zp: 1,
  wave: waves.map(({ id }) => id),
  gwdj: 10,
  sj: length,
  gwtssx: kinds.flatMap((kind) => [
    [kind, attr.hp, 1e12],
    [kind, attr.atk, -1e6],
  ]),
};

/**
 * Thirty zeros, so that growth adds nothing to the figures written out in heroes. All six columns
 * hold this same array: a write to one shows in the others.
 */
const nothing = Array<number>(30).fill(0);
const growth = { aE: nothing, hE: nothing, dE: nothing, aSt: nothing, hSt: nothing, mgAtk: nothing };
const hero = (art: number, job: number, aa: number, atk: number, hp: number) => ({
  ...{ art, lb1: job, lb2: 1, qu: 2, type: 1, aa, as: 100, sM: 100, atk, hp, def: 50, aG: 0, hG: 0, dG: 0 },
  ...growth,
});
/**
 * Rows 1 to 6 sit on the seats of their own numbers; row 7 is the one the cannon's ID names. Both
 * heroBase and heroNpc are filled from here.
 */
const heroes = {
  1: hero(1, 1, 10, 4000, 90_000),
  2: hero(2, 3, 14, 5000, 50_000),
  3: hero(3, 4, 12, 4000, 60_000),
  4: hero(4, 3, 14, 6000, 50_000),
  5: hero(5, 3, 13, 7000, 50_000),
  6: hero(6, 4, 12, 5000, 70_000),
  7: { ...hero(7, 6, 60, 7000, 90_000), type: 2 },
};
const walker = { art: "cart", df: 3, aT: 1, fx: 1 };
const arts = {
  1: { art: "boxer", df: [2, 4], fe: [2, 2], fs: 22, da: 55 },
  2: { art: "courier", df: 3, fe: [1], fs: 22 },
  3: { art: "cook", df: 3, fe: [2], fs: 22 },
  4: { art: "fixer", df: 3, fe: [3], fs: 22 },
  5: { art: "neon", df: 3, fe: [4], fs: 22 },
  6: { art: "granny", df: 3, fe: [1], fs: 22 },
  7: { art: "gun", df: 1, tj: 1, fe: [5], fs: 18 },
  11: walker,
  12: { ...walker, fx: 2 },
};
const pawn = {
  heroA: 11,
  type: 1,
  fT: 1,
  atk: 26,
  cza: 2.6,
  hp: 130,
  cah: 13,
  def: 0,
  as: 80,
  sM: 170,
  aa: [0.5, 0.5, 3],
};
/**
 * The numbers in s1 and s2 match the ids of skillBase in rows, where each leads to skill 80 plus
 * itself: kind 4 with s1 [2] and s2 [3] has skills 82 and 83.
 */
const enemies = {
  1: { ...pawn, sM: 230 },
  2: { ...pawn, heroA: 12, sM: 260 },
  3: { ...pawn, s1: [1] },
  4: { ...pawn, s1: [2], s2: [3] },
  5: { ...pawn, s1: [4], sM: 120 },
};

const one = { rt1: 0, tg1: 0 };
/**
 * A plain number and a list take different rt1: around(2) gives rt1 1 and r1 2, around([1, 28])
 * gives rt1 3 and r1 [1, 28].
 */
const around = (r1: number | number[]) => ({ rt1: Array.isArray(r1) ? 3 : 1, tg1: 6, r1 });
/**
 * Takes seconds and writes ms: every(8, 3) becomes cdL [8000, 0] and cdPre [3000, 0]. Without a
 * second argument cdPre starts with 2000.
 */
const every = (seconds: number, first = 2) => ({ cond: [1], cdL: [1000 * seconds, 0], cdPre: [1000 * first, 0] });
/**
 * Spread it before a row's own fields, or it undoes them: skill 10 needs its three entries in dF
 * to come after the single 340 here.
 */
const cast = { aa: 2, dF: [340], ef: "ring" };
const gives = (b1: number) => ({ b1, bpro1: [100, 0] });
/**
 * The id without its last digit is the seat that owns the skill, and skillsOf goes by that alone:
 * 10 and 11 belong to hero 1, 70 to the cannon, and a new 35 would go to hero 3. The eighties
 * belong to no seat and are named by skillBase instead. Defaults for type, poss and cdL stand in
 * rows.
 */
const skills = {
  10: {
    ...every(9),
    ...cast,
    ...one,
    dk1: 13,
    pk: [4, 1],
    dF: [200, 440, 680],
    dkEx1: [
      10,
      1,
      240,
      [
        [0, -1],
        [1, 0],
        [-1, 0],
      ],
    ],
    vp1: [110, 5.5],
  },
  11: { cond: [2], pk: [8, { 3: 1, 4: 1 }], pkc: 1, ...one, ...gives(11) },
  20: { ...every(8), ...cast, ...around(1.5), dk1: 1, pk: [3], pc: 2, ft: 1, fE: 1, fs: 22, tn: 3, vp1: [170, 8.5] },
  21: { cond: [36], dk1: 25, pk: [1], ...one, dkEx1: [2, 4, 4, 0.4, 300] },
  30: { ...every(9), ...cast, ...one, dk1: 2, pk: [5, 2], pkc: 1, pc: 2, vp1: [170, 8.5] },
  31: {
    cond: [6, 4],
    dk1: 1,
    pk: [3],
    pc: 3,
    aa: 1,
    ...one,
    ft: 2,
    fE: 2,
    fs: 20,
    ...gives(60),
    bm1: 1,
    vp1: [90, 4.5],
  },
  32: { cond: [35], cdL: [2000, 0], dk1: 14, pk: [12], pkc: 1, ...one, dkEx1: [30, 50, 2] },
  40: { ...every(7), ...cast, ...one, dk1: 1, pk: [2], mu1: [5, 170], vp1: [55, 2.75], ws1: 100, hd1: 30 },
  41: { ...every(15, 4), ...cast, pk: [14, 4, 4, 1, 5], pc: 1, ob: [[40, 0, 0, 0]] },
  42: { cond: [2], pk: [5], pkc: 1, ...one, ...gives(40) },
  50: {
    ...every(8, 3),
    ...cast,
    ...around([1, 28]),
    dk1: 1,
    pk: [2],
    ...gives(50),
    bd: [1, 3, 51],
    tn: 4,
    vp1: [340, 17],
  },
  51: { cond: [30, 1000, 1], poss: [12, 0], cdL: [2000, 0], type: 2, pk: [12], ...one, ...gives(50) },
  52: { ...every(14, 6), ...cast, pk: [1], ...one, ob: [[50, 0, 0, 0]] },
  53: { cond: [10], pk: [16], ...one, ...gives(51) },
  54: { cond: [20, 3, 51, 3, 1], cdL: [1000, 0], dk1: 1, pk: [12], ...around(2), vp1: [200, 10] },
  60: { ...every(10), ...cast, dk1: 2, pk: [22], rt1: 1, tg1: 5, r1: 8, mh1: [2, 8, 0.4] },
  61: { cond: [27, 2], cdL: [6000, 0], pk: [1], ...one, ...gives(60) },
  70: { cond: [6, 5], dk1: 1, pk: [2], ...around(2), tn: 3, vp1: [90, 4.5] },
  // Of the enemies.
  81: { cond: [17], dk1: 1 },
  82: { cond: [12], poss: [25, 0], dk1: 1, pk: [12], ...one, ...gives(80), vp1: [60, 0] },
  83: { cond: [34], poss: [40, 0], cdL: [8000, 0], dk1: 22 },
  84: { cond: [8, 3], cdL: [5000, 0], pk: [1], ...one, ...gives(81) },
};
const lasts = (seconds: number, la: number, kind: 1 | 2) => ({ time: [1000 * seconds, 0], la, kind });
const buffs = {
  11: { ...lasts(0, 8, 1), sd: [2, 12, 0.5] },
  30: { ...lasts(6, 8, 1), fr: 5 },
  40: { ...lasts(20, 8, 1), fr: 3, va: [600, 30], st: 1 },
  50: { ...lasts(1.5, 2, 2), ba: 1 },
  51: { ...lasts(4, 5, 2), val: [25, 2], dk: 1, int: 1000, num: 3 },
  60: { ...lasts(5, 7, 1), val: [20, 1], dk: 4, xs: [4, 2, 95] },
  80: { ...lasts(4, 5, 2), val: [1, 0], dk: 2, xz: [1, 60, 0], int: 1000, num: 3 },
  81: { ...lasts(4, 8, 1), fr: 2, va: [150, 0] },
  90: { ...lasts(5, 5, 2), val: [60, 5], dk: 3, int: 500, num: 2 },
  91: { ...lasts(2.5, 2, 2), bm: 1, ba: 1, bs: 1 },
  92: { ...lasts(8, 8, 1), fr: 3, va: [800, 60] },
  93: { ...lasts(4, 7, 1), wd: 1 },
};
/**
 * Skills name these in ob: 41 names 40, and 52 names 50. In row 91 bpro1 has to follow gives(90),
 * whose [100, 0] would otherwise replace the [80, 0].
 */
const totems = {
  40: { time: [6000, 0], int: 500, dk1: 1, ln: 4, vp1: [45, 3], ...around(2), tn: 3 },
  50: { time: [3000, 0], int: 300, dk1: 1, po: 3, ml: 16, vp1: [130, 7], ...around(1.5), hL: [2] },
  90: { time: [6000, 0], int: 250, dk1: 1, po: [5, 1500], mS: 900, vp1: [60, 5], va1: [80, 20], ...around(1) },
  91: {
    time: [4000, 0],
    int: 1000,
    dk1: 1,
    vp1: [50, 5],
    ...around(3),
    tn: 4,
    ...gives(90),
    bpro1: [80, 0],
    bd: [2, 3, 93],
  },
  92: { time: [8000, 0], int: 500, dk1: 1, po: 6, vp1: [80, 8], ...around(1), mh1: [2, 0.1, 0] },
};
/**
 * The player holds 1 to 4 only. Rows 5 and 6 are named in the skills of 1 and 2, so taking them
 * out would leave those pointing at nothing.
 */
const playerSkills = {
  1: {
    cdPre: [6000],
    cd: [30_000],
    skills: [5],
    de1: 300,
    dF: [0, 400, 800],
    auto: [1, 1],
    pc: 3,
    ...around(3.5),
    dk1: 1,
    vp1: [110, 10],
  },
  2: { cdPre: [6000], cd: [25_000], skills: [6], sp: [1, 4000], auto: 5, pc: 6, tg1: 0, ...gives(92) },
  3: {
    cdPre: [6000],
    cd: [30_000],
    ob: [
      [91, 0, 0, 0],
      [92, 400, 2, 1],
    ],
    auto: [8, 3],
    ...around(9),
    ...gives(91),
    dk1: 1,
    vp1: [60, 6],
    hk1: 1,
  },
  4: { cdPre: [15_000], cd: [40_000], pz: 2, sp: [2, 100, 3000], auto: 4, pc: 7, tg1: 0, ...gives(93) },
  5: { cdPre: [3000], cd: [18_000], ob: 90, auto: 2, ...around(1) },
  6: { cdPre: [3000], cd: [25_000], auto: 3, pc: 2, ...around(2), dk1: 1, nh1: [1, 6, 0.5], hk1: 3 },
};
const bullets = {
  1: { type: 2 },
  2: { type: 1 },
  3: { type: 3 },
  4: { type: 4 },
  5: { fs: 1, type: 1, time: 2000, pt: 1 },
  6: { fs: 1, type: 1, time: 3000, aim: 1, rb: 1 },
};
const gun = {
  dt: [2, 1.5],
  dk: 20,
  bn: [3, 2],
  increase: [
    [1, -84],
    [2, -84],
    [3, -84],
  ],
  addFe: [6],
  addTimes: 6,
  skill: [],
};

/**
 * Puts the key into each row as a number, since Object.entries gives strings: { 1: { type: 2 } }
 * gets the row { id: 1, type: 2 }. A row's own id is spread later and wins; for the waves both are
 * equal.
 */
const table = (rows: { [id: number]: object }, defaults?: Record<string, unknown>): TableData => ({
  rows: Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), ...row }])),
  defaults,
});
/** In place of the game's. */
export const rows: Record<string, TableData> = {
  jssy: table({ [TRIAL]: trial }),
  stageInfo: table(Object.fromEntries(waves.map((wave) => [wave.id, wave]))),
  stage: table({ 1: {} }),
  heroBase: table(heroes),
  heroNpc: table(heroes),
  heroArt: table(arts),
  pawn: table(enemies),
  mainGun: table({ 1: gun }),
  bulletEffect: table(bullets),
  skillBase: table(Object.fromEntries([1, 2, 3, 4].map((id) => [id, { skill: [[1, 80 + id]] }]))),
  skillHero: table(skills, { type: 1, poss: [100, 0], cdL: [0, 0] }),
  skillBuff: table(buffs, { str: 1 }),
  skillObject: table(totems),
  skillPlayer: table(playerSkills, { pz: 1 }),
};

/**
 * Seat 1 gets [[10, 3, 1, 1, 1], [11, 3, 1, 1, 1]]; a skill of another seat yields an empty list,
 * which flatMap drops. Integer keys come in ascending order, however skills is written.
 */
const skillsOf = (seat: number): SkillEntry[] =>
  Object.keys(skills).flatMap((id) => (Math.floor(Number(id) / 10) === seat ? [[Number(id), 3, 1, 1, seat]] : []));
/** Each fourteenth blow is a critical one. */
const addAttrInfo = Array.from({ length: attr.crit + 1 }, (_, id) => (id === attr.crit ? 70 : 0));
/**
 * A new object at each call, but addAttrInfo is one array shared by all heroes and all calls. Seed
 * and length are fixed, so that runs can be compared.
 */
export const battle = (): BattleInfo => ({
  seed: 7,
  mode: BattleMode.CustomCenter,
  mrzd: true,
  stageID: 1,
  jssyId: TRIAL,
  time: length,
  fighters: [
    {
      cannon: { ID: 7, lv: 1, mainGunId: 1, addSkill: [skillsOf(7), []] },
      hero: [1, 2, 3, 4, 5, 6].map((id) => ({ id, gridId: id, level: 1, addAttrInfo, addSkill: [skillsOf(id), []] })),
      skills: [1, 2, 3, 4].map((id) => ({ id, level: 1 })),
    },
  ],
});
