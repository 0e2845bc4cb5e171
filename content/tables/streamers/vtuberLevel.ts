import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Levels of streamers; the key is quality x 10000 + level. */
export interface VtuberLevel {
  /** What ends it; of the top level, what fills its bar. */
  exp: number;
  /** Power, and per mille of everybody's attack and hit points. */
  zhanli: number;
  attack: number;
  hp: number;
  /** What the streamer brings to a show. */
  live: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberLevel: Table<VtuberLevel>;
  }
}

const TOP = 30;
/** By quality: per mille from the start, and how much dearer levels are. */
const qualities: { [quality: number]: [first: number, dearer: number] } = {
  2: [2, 1],
  3: [3, 1.5],
  4: [4, 2],
  5: [6, 3],
};

/** Each level adds to attack or to hit points, in turn. */
const levelOf = (quality: number, level: number): VtuberLevel => {
  const [first, dearer] = qualities[quality]!;
  const [attack, hp] = [first + Math.floor(level / 2), first + Math.floor((level - 1) / 2)];
  return {
    exp: 10 * Math.round(2 * dearer * level ** 1.5),
    zhanli: hp,
    attack,
    hp,
    live: 10 * quality + 5 * (level - 1),
  };
};

export default table<VtuberLevel>(
  Object.fromEntries(
    Object.keys(qualities).flatMap((quality) =>
      Array.from({ length: TOP }, (_, i) => [10_000 * Number(quality) + i + 1, levelOf(Number(quality), i + 1)]),
    ),
  ),
);
