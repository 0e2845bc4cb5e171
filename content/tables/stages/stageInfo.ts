import { lists, timeOf } from "#content/places";
import { type Area, type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { sides } from "#content/waves";

/** One entry of a wave: who comes when and where. */
export interface StageInfo {
  id: number;
  /** ms after the start of its wave. */
  time: number;
  /** Pawns and how many; with if_G groups and how often. */
  npc?: [pawn: number, count: number][];
  building?: [pawn: number, count: number][];
  if_G?: Flag;
  /** 1 fills the area row by row, 2 scatters over it. */
  rank: 1 | 2;
  area: Area;
}

declare module "#content/tab" {
  interface Tables {
    stageInfo: Table<StageInfo>;
  }
}

const oneTo = <T>(last: number, make: (n: number) => T) => Array.from({ length: last }, (_, i) => make(i + 1));

/** A main-line entry: its list x 100 + wave x 10 + its place in the wave. */
const mainEntry = (list: number, wave: number, place: number) => 10000 + list * 100 + wave * 10 + place;

const mainRows: { [id: number]: Omit<StageInfo, "id"> } = {};
/** The main line's lists of waves, each wave a list of rows here. */
export const mainWaves: number[][][] = lists.map((waves, list) =>
  waves.map((wave, i) =>
    wave.map(({ side, kind, who }, place) => {
      const id = mainEntry(list + 1, i + 1, place);
      mainRows[id] = {
        time: timeOf(list, place),
        ...(kind === "buildings" ? { building: who } : { npc: who }),
        ...(kind === "groups" && { if_G: 1 }),
        rank: kind === "groups" || side === "top" ? 1 : 2,
        area: sides[side],
      };
      return id;
    }),
  ),
);

/** The tower stands at the lower left; they come from above and from the right. By office: the chief, and who works there. */
const offices = [
  [212, 202, 211, 207],
  [216, 205, 206, 201],
  [213, 206, 210, 205],
  [215, 208, 202, 201],
  [219, 203, 201, 206],
  [217, 207, 211, 205],
  [220, 204, 206, 202],
  [214, 201, 208, 205],
  [218, 209, 210, 207],
  // Upstairs: those who sign.
  [225, 205, 204, 208],
  [226, 201, 203, 209],
  [227, 208, 209, 204],
] as const;
export const officeChief = (office: number): number => offices[office]![0];
const LAST = 8;
/** Offices that do not send their staff in crowds: who comes with a wave. */
const manners: { [office: number]: (wave: number) => [pawn: number, count: number][] } = {
  // The chief of the socks is in from the first minute.
  2: (wave) => (wave === 1 ? [[213, 1]] : [[206, wave === LAST ? 10 : 4]]),
  // Machines stay far off and shoot.
  4: (wave) => (wave === LAST ? [[219, 1]] : [[wave % 2 ? 203 : 204, 8 + 2 * wave]]),
  // Few, but loaded to the brim.
  7: (wave) => (wave === LAST ? [[214, 4]] : [[[214, 212, 216][wave % 3]!, 2 + Math.floor(wave / 3)]]),
  // Whoever hits a durian gets hurt.
  8: (wave) => (wave === LAST ? [[218, 1]] : [[209, 8 + 3 * wave]]),
};
const towerRows: { [id: number]: Omit<StageInfo, "id"> } = {};
/** The waves of an office, rows here. The last one brings the chief. */
export const officeWaves: number[][] = offices.map(([chief, ...staff], office) =>
  oneTo(LAST, (wave) => {
    const id = 25000 + office * 100 + wave;
    towerRows[id] = {
      time: 5000 * (wave - 1),
      npc: manners[office]?.(wave) ?? (wave === LAST ? [[chief, 1]] : [[staff[wave % 3]!, 12 + 4 * wave]]),
      rank: 2,
      area: wave % 2 ? [16, 48, 28, 53] : [28, 24, 33, 44],
    };
    return id;
  }),
);

const fromAbove: Area = [12, 41, 26, 45];

export default table<StageInfo>(
  withId<StageInfo>({
    // The treasure chest.
    100: { time: 0, npc: [[60900, 1]], rank: 1, area: [19, 40, 19, 40] },
    ...mainRows,
    ...towerRows,
    // The performance dungeon.
    30001: { time: 0, npc: [[206, 8]], rank: 2, area: fromAbove },
    30002: { time: 9000, npc: [[201, 8]], rank: 1, area: fromAbove },
    30003: { time: 18000, npc: [[202, 12]], rank: 2, area: fromAbove },
    30004: {
      time: 27000,
      npc: [
        [205, 8],
        [204, 3],
      ],
      rank: 2,
      area: fromAbove,
    },
    30005: { time: 36000, npc: [[211, 16]], rank: 2, area: fromAbove },
    30006: {
      time: 45000,
      npc: [
        [208, 6],
        [203, 3],
      ],
      rank: 2,
      area: fromAbove,
    },
    // The guild's bosses, and who comes with them.
    40001: { time: 0, npc: [[225, 1]], rank: 1, area: fromAbove },
    40002: { time: 0, npc: [[226, 1]], rank: 1, area: fromAbove },
    40003: { time: 0, npc: [[227, 1]], rank: 1, area: fromAbove },
    40011: { time: 8000, npc: [[205, 5]], rank: 2, area: fromAbove },
    40012: { time: 24000, npc: [[206, 8]], rank: 2, area: fromAbove },
    // Trial battles.
    50001: { time: 500, npc: [[206, 10]], rank: 2, area: sides.above },
    50002: { time: 6000, npc: [[201, 10]], rank: 2, area: sides.left },
    50003: { time: 12000, npc: [[205, 10]], rank: 2, area: sides.right },
    50004: { time: 18000, npc: [[226, 1]], rank: 1, area: sides.top },
  }),
);
