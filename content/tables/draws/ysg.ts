import { DIAMONDS, STAR_TICKET } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

type Pairs = [id: number, value: number][];

/** Trial stages of a limited draw: the player fights them with heroes that the stage lends. */
export interface TrialRow {
  id: number;
  /** The draw's theme; its last stage is played for the best time. */
  gs: number;
  /** The stage that must be won before. */
  qz?: number;
  /** What it brings, once. */
  jl: [item: number, count: number][];

  /** Who is lent: heroes, main guns, and skills of treasures. */
  pzy: number[];
  zp: number[];
  skill: number[];
  /** Seats in the order in which they take heroes, and in that order those who stay on theirs; 0 for nobody. */
  szwz?: number[];
  ssyx?: number[];
  /** One for each open slot: a skill that stays there, or 0. */
  ssjn: number[];
  /** Who, which gun and which skills must be there when it begins. */
  bs1?: number[];
  bs2?: number[];
  bs3?: number[];
  /** Where they are not at full strength: stars and levels by hero or gun, levels by treasure skill. */
  xj?: Pairs;
  dengji?: Pairs;
  sLv?: Pairs;

  /** The other side: its name and picture, the main gun and who stands on each seat, their levels and stars. */
  mz: string;
  tx?: number;
  epzy: number[];
  dfdengji?: number[];
  exj?: number[];
  /** Its skills and their levels; extra attributes of its heroes. */
  eskill?: number[];
  esLv?: number[];
  gwtssx?: [hero: number, attribute: number, value: number][];
}

declare module "#content/tab" {
  interface Tables {
    ysg: Table<TrialRow>;
  }
}

const crew = [101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 112];
const guns = [1000, 1001];
const all = <T>(value: T): T[] => Array(7).fill(value);
/** Who they are all about. */
const STAR = 112;
const PIECES = 103112;

/** Each makes its point: who stands in front, who belongs together, what the other gun is good for. */
export default table<TrialRow>(
  withId<TrialRow>({
    101: {
      gs: 1,
      jl: [[STAR_TICKET, 2]],
      pzy: crew,
      zp: [1000],
      skill: [12, 15],
      ssyx: [STAR],
      ssjn: [12, 0],
      mz: "抢摊位的老对头",
      tx: 2010,
      epzy: [1000, 101, 0, 103, 102, 0, 0],
      exj: all(12),
    },
    102: {
      gs: 1,
      qz: 101,
      jl: [[STAR_TICKET, 2]],
      pzy: crew,
      zp: guns,
      skill: [12, 15, 18],
      ssyx: [0, STAR],
      ssjn: [0, 0, 0],
      bs1: [104],
      mz: "夜市灯光师协会",
      tx: 2004,
      epzy: [1000, 104, 108, 105, 111, 0, 0],
      dfdengji: all(1700),
      exj: all(16),
    },
    103: {
      gs: 1,
      qz: 102,
      jl: [[STAR_TICKET, 3]],
      pzy: crew,
      zp: guns,
      skill: [12, 15, 18, 19],
      ssyx: [0, 0, STAR],
      ssjn: [0, 0, 0, 0],
      bs2: [1001],
      mz: "老街象棋队",
      tx: 2005,
      epzy: [1000, 109, 106, 110, 105, 102, 0],
      dfdengji: all(1800),
      exj: all(20),
    },
    104: {
      gs: 1,
      qz: 103,
      jl: [[STAR_TICKET, 3]],
      pzy: crew,
      zp: guns,
      skill: [12, 15, 18, 19],
      ssyx: [STAR],
      ssjn: [15, 0, 0, 0],
      mz: "试吃专业户",
      tx: 2008,
      epzy: [1001, 105, 109, 104, 107, 103, 0],
      dfdengji: all(1800),
      exj: all(23),
    },
    105: {
      gs: 1,
      qz: 104,
      jl: [
        [STAR_TICKET, 5],
        [DIAMONDS, 100],
      ],
      pzy: crew,
      zp: guns,
      skill: [12, 15, 18, 19],
      ssyx: [STAR, 110],
      ssjn: [0, 0, 0, 0],
      mz: "早高峰",
      tx: 2002,
      epzy: [1000, 111, 105, 101, 110, 106, 103],
      dfdengji: all(1900),
      exj: all(25),
    },
    106: {
      gs: 1,
      qz: 105,
      jl: [
        [STAR_TICKET, 5],
        [PIECES, 10],
      ],
      pzy: crew,
      zp: guns,
      skill: [12, 15, 18, 19],
      ssjn: [0, 0, 0, 0],
      bs1: [STAR],
      mz: "商场老板的亲戚们",
      tx: 2012,
      epzy: [1001, 101, 107, 111, 105, 109, 106],
      dfdengji: all(1800),
      exj: all(27),
    },
  }),
);
