// Furnished rooms in the mine, two rows high: whoever lives there has something for the player.
import { tab } from "#content/tab";
import { isChamber, KEPT, keyOf, landOf, type Mine, type Place, WIDTH } from "./shaft";

/** What somebody in a room has to offer. */
export interface Event {
  /** The room's upper left cell. */
  room: Place;
  /** Its place among the room's events, and its row in minerMapEvent. */
  slot: number;
  id: number;
  /** Where it stands: the cells that a tap may hit. */
  cells: Place[];
}

const WIDE = 6;
/** Those that still wait in a room. */
export function eventsIn(mine: Mine, room: Place): Event[] {
  const land = landOf(room);
  if (!isChamber(land)) return [];
  const used = new Set((mine.mapInfo[keyOf(room)]?.events ?? []).map(({ pos }) => pos ?? 0));
  return (land.eventSite ?? []).flatMap((site, slot): Event[] => {
    const id = land.event?.[slot];
    const middle = room.column + site - 1;
    if (!id || used.has(slot) || middle >= WIDTH) return [];
    const columns = tab.minerMapEvent[id]!.place === WIDE ? [middle - 1, middle, middle + 1] : [middle];
    const cells = [room.row, room.row + 1].flatMap((row) =>
      columns.filter((column) => column >= 0 && column < WIDTH).map((column) => ({ row, column })),
    );
    return [{ room, slot, id, cells }];
  });
}
/** All in the window and the row above it. */
export function eventsOf(mine: Mine): Event[] {
  const top = mine.lowestY - 1;
  return Array.from({ length: KEPT * WIDTH }, (_, i) =>
    eventsIn(mine, { row: top + Math.floor(i / WIDTH), column: i % WIDTH }),
  ).flat();
}
export const eventAt = (events: readonly Event[], { row, column }: Place): Event | undefined =>
  events.find(({ cells }) => cells.some((cell) => cell.row === row && cell.column === column));

/** It has been taken. */
export function use(mine: Mine, { room, slot }: Event): void {
  const cell = (mine.mapInfo[keyOf(room)] ??= { miningTimes: 0, events: [] });
  cell.events.push({ pos: slot });
}
