import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Bullets, and flying props that hit what they touch. */
export interface BulletEffect {
  /** 1: a flying prop. */
  fs?: Flag;
  /** Path: 1 straight, 2 an arc, 3 a beam, 4 a flash. */
  type: 1 | 2 | 3 | 4;
  /** Life of a flying prop in ms, 1000 when absent. */
  time?: number;
  /** Height of the start in cells. */
  py?: number;
  /** 1 flies on through what it hits, 2 jumps to the next. */
  pt?: 1 | 2;
  /** For jumps: side of the square searched in cells, how many. */
  par?: [side: number, jumps: number];
  /** 1: hits only the first it touches, not all at once. */
  aim?: Flag;
  /** Bounces off the edges. */
  rb?: Flag;
  /** Picture and its size in percent. */
  res: string;
  scale?: number;
  /** A beam that grows with its way: where its picture is held, 0 to 1, and the picture's length in cells. */
  clip?: [anchorX: number, length: number];
  /** Effect of its hit, "hit" when absent, the effect's size in percent and its place: 1 head, 2 body, 3 feet. */
  hitE?: string;
  hitb?: number;
  hitP?: number;
}

declare module "#content/tab" {
  interface Tables {
    bulletEffect: Table<BulletEffect>;
  }
}

const straight = (res: string): BulletEffect => ({ type: 1, res });
const arc = (res: string): BulletEffect => ({ type: 2, res });
/** Flies by itself and hits the first it meets. */
const thrown = (res: string, time: number): BulletEffect => ({ fs: 1, type: 1, time, aim: 1, res });

/** Bullets are numbered after who fires them. */
export default table<BulletEffect>({
  1011: arc("parcel"),
  1021: straight("noodle"),
  1031: { type: 3, res: "spark", hitE: "hitBlue" },
  1041: { type: 4, res: "neon", hitE: "hitPurple" },
  1051: straight("glove"),
  1052: straight("glove"),
  1061: { ...arc("raindrop"), hitE: "hitBlue" },
  1071: arc("balloonRed"),
  1072: arc("balloonBlue"),
  1073: arc("balloonGreen"),
  1081: straight("coffee"),
  1091: arc("bun"),
  // Goes through everyone and comes back to nobody.
  1101: { ...thrown("scissors", 1500), aim: undefined, pt: 1 },
  // Slaps from one to the next.
  1111: { ...thrown("fish", 2000), pt: 2, par: [8, 2] },
  1121: straight("fan"),
  1131: straight("stopSign"),
  1141: straight("seed"),
  1151: arc("sugar"),
  1161: straight("tea"),
  1171: arc("die"),
  1181: straight("pearl"),
  1191: arc("rocket"),
  1201: straight("anchor"),
  1211: { ...straight("echo"), hitE: "hitPurple" },
  1221: { ...arc("note"), hitE: "hitPurple" },
  1231: straight("paddle"),
  1241: { type: 4, res: "flash", hitE: "hitBlue" },
  1511: arc("feather"),
  1521: arc("can"),

  // Flies on through the whole row.
  10001: { ...thrown("popcorn", 2000), aim: undefined, pt: 1 },
  10002: { ...thrown("caramel", 3000), rb: 1 },
  10003: { fs: 1, type: 1, time: 2000, res: "popcornBag", scale: 150 },
  10011: { ...thrown("soda", 2000), aim: undefined, pt: 1, hitE: "hitBlue" },
  10012: { ...thrown("sodaCap", 2000), pt: 1, hitE: "hitBlue" },
  10021: thrown("toast", 2000),
  // A waffle goes through everybody.
  10022: { ...thrown("waffle", 2000), pt: 1 },
  // Scoops and whole cones hop from one to the next; several at once less often.
  10031: { ...thrown("scoop", 3000), pt: 2, par: [12, 5], hitE: "hitBlue" },
  10033: { ...thrown("scoop", 3000), pt: 2, par: [12, 2], hitE: "hitBlue" },
  10034: { ...thrown("scoop", 3000), pt: 2, par: [12, 1], hitE: "hitBlue" },
  10032: { ...thrown("cone", 3000), pt: 2, par: [8, 3], hitE: "hitBlue" },

  2031: arc("can"),
  2041: straight("ring"),
  2221: arc("doll"),
});
