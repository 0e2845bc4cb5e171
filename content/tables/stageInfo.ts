import { type Area, type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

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

// Where they come from on the main line, whose gun stands in the middle of the field.
const left: Area = [7, 20, 9, 44];
const above: Area = [12, 49, 26, 51];
const right: Area = [28, 20, 30, 44];
const below: Area = [12, 7, 26, 9];

/**
 * Ten sets of waves: who comes from the left, from above, from the right, and how many from each side, the weaker the
 * more; a crowd in the last wave; then what is special.
 */
const mainLine: { kinds: [number, number, number]; count: number; crowd: number; building?: number; boss?: number }[] =
  [
    { kinds: [206, 202, 206], count: 5, crowd: 210 },
    { kinds: [201, 202, 206], count: 7, crowd: 211 },
    { kinds: [201, 207, 205], count: 7, crowd: 210, building: 232 },
    { kinds: [205, 202, 204], count: 5, crowd: 211 },
    { kinds: [206, 204, 201], count: 4, crowd: 210, boss: 221 },
    { kinds: [208, 207, 205], count: 5, crowd: 210 },
    { kinds: [201, 203, 208], count: 3, crowd: 211, building: 231 },
    { kinds: [205, 202, 203], count: 3, crowd: 210 },
    { kinds: [209, 204, 201], count: 3, crowd: 211, building: 231 },
    { kinds: [205, 203, 208], count: 3, crowd: 210, boss: 222 },
  ];
const wavesEach = 3;

/** A main-line entry: cycle x 100 + wave x 10 + its place in the wave. */
const mainEntry = (cycle: number, wave: number, place: number) => 10000 + cycle * 100 + wave * 10 + place;

const mainRows: { [id: number]: Omit<StageInfo, "id"> } = {};
/** The waves of a main-line cycle, each a list of rows here. */
export const mainWaves: number[][][] = mainLine.map(({ kinds, count, crowd, building, boss }, i) => {
  const cycle = i + 1;
  return oneTo(wavesEach, (wave) => {
    const areas = [left, above, right];
    // Each kind brings some of the next one along: no side looks all alike.
    const entries: Omit<StageInfo, "id">[] = kinds.map((kind, side) => ({
      time: 1000 * side,
      npc: [
        [kind, count + wave],
        [kinds[(side + 1) % 3]!, count + wave],
      ],
      rank: 2,
      area: areas[side]!,
    }));
    if (wave === 2) entries.push({ time: 4000, npc: [[1, 2]], if_G: 1, rank: 1, area: above });
    if (wave === 1 && building) entries.push({ time: 500, building: [[building, 2]], rank: 2, area: [24, 46, 34, 54] });
    if (wave === wavesEach) entries.push({ time: 3000, npc: [[crowd, 28]], rank: 2, area: below });
    if (wave === wavesEach && boss) entries.push({ time: 5000, npc: [[boss, 1]], rank: 1, area: [19, 50, 19, 50] });
    return entries.map((row, place) => {
      const id = mainEntry(cycle, wave, place);
      mainRows[id] = row;
      return id;
    });
  });
});

/** The tower stands at the lower left; they come from above and from the right. */
const towerKinds = [
  [206, 202, 201],
  [205, 207, 208],
  [204, 201, 203],
  [208, 211, 205],
  [203, 210, 204],
];
const towerRows: { [id: number]: Omit<StageInfo, "id"> } = {};
/** The waves of a tower cycle, rows here. The last one brings a boss. */
export const towerWaves: number[][] = towerKinds.map((kinds, cycle) =>
  oneTo(8, (wave) => {
    const id = 20000 + cycle * 100 + wave;
    const boss = wave === 8;
    towerRows[id] = {
      time: 5000 * (wave - 1),
      npc: boss ? [[221 + (cycle % 3), 1]] : [[kinds[wave % 3]!, 6 + wave]],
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
    40001: { time: 0, npc: [[221, 1]], rank: 1, area: fromAbove },
    40002: { time: 0, npc: [[222, 1]], rank: 1, area: fromAbove },
    40003: { time: 0, npc: [[223, 1]], rank: 1, area: fromAbove },
    40011: { time: 8000, npc: [[205, 5]], rank: 2, area: fromAbove },
    40012: { time: 24000, npc: [[206, 8]], rank: 2, area: fromAbove },
    // Trial battles.
    50001: { time: 500, npc: [[206, 10]], rank: 2, area: above },
    50002: { time: 6000, npc: [[201, 10]], rank: 2, area: left },
    50003: { time: 12000, npc: [[205, 10]], rank: 2, area: right },
    50004: { time: 18000, npc: [[222, 1]], rank: 1, area: [19, 50, 19, 50] },
  }),
);
