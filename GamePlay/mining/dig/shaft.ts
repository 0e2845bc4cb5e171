// The shaft under the shop: what lies where, what is lit, and what a tool takes. Screens and the server dig by these rules.
import { tab } from "#content/tab";
import type { MinerMapLand } from "#content/tables/mining/minerMapLand";

export enum DigMode {
  Drill = 1,
  Bomb,
  Laser,
}
export enum PlotType {
  Empty,
  Soli,
  Rock,
  RestMini,
  RestMedium,
  RestBig,
}

/** Columns, rows that are seen, and rows that count: one above those, and seven below. */
export const [WIDTH, SHOWN, KEPT] = [6, 7, 15];

/** What has been dug, by the cells' keys. Rows above the one over the window are forgotten. */
export interface Mine {
  /** The map's row at the top of the window. */
  lowestY: number;
  mapInfo: { [cell: string]: { miningTimes: number; events: { pos: number }[] } };
}
export interface Place {
  row: number;
  column: number;
}
export const keyOf = ({ row, column }: Place): number => row * WIDTH + column;
export const placeOf = (key: number): Place => ({ row: Math.floor(key / WIDTH), column: key % WIDTH });

// ---- the map; it has no end, for its second part repeats
const lengths = new WeakMap<object, number>();
function rowsOf(table: object): number {
  if (!lengths.has(table)) lengths.set(table, Object.keys(table).length);
  return lengths.get(table)!;
}
/** A row of minerMapLand; 0 where nothing is. Above the first row is the shop's cellar. */
function landAt({ row, column }: Place): number {
  if (row < 0) return 0;
  const first = rowsOf(tab.minerMapA);
  const line = row < first ? tab.minerMapA[row] : tab.minerMapB[(row - first) % rowsOf(tab.minerMapB)];
  return line?.[`land${column + 1}` as "land1"] ?? 0;
}
export const landOf = (place: Place): MinerMapLand | undefined => tab.minerMapLand[landAt(place)];
export const isChamber = (land: MinerMapLand | undefined): land is MinerMapLand =>
  !!land && land.type >= PlotType.RestMini;

/** Hits of a drill until the cell is free. */
export const hitsLeft = (mine: Mine, place: Place): number =>
  Math.max((landOf(place)?.digTime ?? 0) - (mine.mapInfo[keyOf(place)]?.miningTimes ?? 0), 0);
const isFree = (mine: Mine, place: Place): boolean => !hitsLeft(mine, place);

// ---- light
const around = [
  [0, -1],
  [0, 1],
  [-1, 0],
  [1, 0],
] as const;

/** Which cells are out of the dark, by their keys, and the lowest row that the light reaches. */
export interface Light {
  lit: Set<number>;
  deepest: number;
}
/** It falls through all that is free, from the top of the window and the row above it, and shows what borders on that. */
export function lightOf(mine: Mine): Light {
  const top = mine.lowestY - 1;
  const lit = new Set<number>();
  let deepest = top;
  const next: Place[] = [];
  const shine = (place: Place) => {
    const { row, column } = place;
    if (column < 0 || column >= WIDTH || row < top || lit.has(keyOf(place))) return;
    // Below what is kept nothing is seen yet, but somebody is on the way there.
    deepest = Math.max(deepest, row);
    if (row >= top + KEPT) return;
    lit.add(keyOf(place));
    if (isFree(mine, place)) next.push(place);
  };
  for (const row of [top, top + 1])
    for (let column = 0; column < WIDTH; column++) if (isFree(mine, { row, column })) shine({ row, column });
  for (let at = next.pop(); at; at = next.pop())
    for (const [x, y] of around) shine({ row: at.row + y, column: at.column + x });
  return { lit, deepest };
}

/** Moves the window down until the light ends in its last row; so many rows. */
export function settle(mine: Mine): number {
  const before = mine.lowestY;
  for (;;) {
    const beyond = lightOf(mine).deepest - (mine.lowestY + SHOWN - 1);
    if (beyond <= 0) break;
    mine.lowestY += beyond;
  }
  forget(mine);
  return mine.lowestY - before;
}
/** What lies above the row over the window is gone for good. */
export function forget({ lowestY, mapInfo }: { lowestY: number; mapInfo: { [cell: string]: unknown } }): void {
  for (const key of Object.keys(mapInfo)) if (placeOf(Number(key)).row < lowestY - 1) delete mapInfo[key];
}

// ---- tools
/** Half of a popcorn burst's width, row by row. */
const burst = [0, 1, 2, 1, 0];
/** What a tool reaches from a place: the place itself comes first. */
export function reachOf(mine: Mine, mode: DigMode, { row, column }: Place): Place[] {
  const isInside = (at: Place) => at.column >= 0 && at.column < WIDTH && at.row >= mine.lowestY - 1;
  const others: Place[] = [];
  if (mode === DigMode.Bomb)
    for (const [i, half] of burst.entries())
      for (let x = -half; x <= half; x++) others.push({ row: row + i - 2, column: column + x });
  if (mode === DigMode.Laser) {
    for (let i = 0; i < SHOWN; i++) others.push({ row: mine.lowestY + i, column });
    for (let x = 0; x < WIDTH; x++) others.push({ row, column: x });
  }
  const keys = new Set([{ row, column }, ...others].filter(isInside).map(keyOf));
  return [...keys].map(placeOf);
}

/** Why a tool can't work there. */
export enum No {
  /** Nothing has been opened as far as there. */
  Dark = 1,
  /** A drill needs something to drill, the others room. */
  Empty,
  Full,
}
export function refusal(mine: Mine, mode: DigMode, place: Place, { lit } = lightOf(mine)): No | undefined {
  const { row, column } = place;
  const isShown = column >= 0 && column < WIDTH && row >= mine.lowestY && row < mine.lowestY + SHOWN;
  if (!isShown || !lit.has(keyOf(place))) return No.Dark;
  const free = isFree(mine, place);
  if (mode === DigMode.Drill) return free ? No.Empty : undefined;
  return free ? undefined : No.Full;
}

export interface DugCell extends Place {
  land: MinerMapLand;
}
/** Digs; what has become free comes in the order of the cells' keys. The window follows by `settle`. */
export function strike(mine: Mine, mode: DigMode, place: Place): DugCell[] {
  const dug: DugCell[] = [];
  for (const at of reachOf(mine, mode, place)) {
    const left = hitsLeft(mine, at);
    if (!left) continue;
    const cell = (mine.mapInfo[keyOf(at)] ??= { miningTimes: 0, events: [] });
    cell.miningTimes += mode === DigMode.Drill ? 1 : left;
    if (!hitsLeft(mine, at)) dug.push({ ...at, land: landOf(at)! });
  }
  return dug.sort((a, b) => keyOf(a) - keyOf(b));
}

/** Credits for it. */
const [PLAIN, TREASURE] = [1, 5];
export const creditsFor = (dug: readonly DugCell[]): number =>
  dug.reduce((all, { land }) => all + (land.award ? TREASURE : PLAIN), 0);
