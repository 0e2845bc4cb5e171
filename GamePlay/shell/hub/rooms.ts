// What stands behind the tabs "game" and "improve": each feature brings its own window, as a part of its door.
import type { Picture } from "#content/pictures.gen";
import { getModel } from "#main/ModelManager";
import type { Models } from "#main/registry";
import { SystemUtils } from "#shared/SystemUtils";
import { type RedDotNotice, redDotOf } from "../redDots/notices";

export interface Line {
  icon?: Picture;
  text: string;
  /** It is what counts most now. */
  hot?: boolean;
}
export interface Room {
  tab: "game" | "improve";
  /** Who lives there; behind "improve" it is the whole shop. */
  scene: Picture;
  /** The color of the window's frame. */
  frame?: "blue" | "red" | "teal" | "gold" | "brown" | "purple";
  /** Two of them share a row. */
  half?: true;
  /** What counts there now: time left, tries, a place. Asked every second, as all below. */
  lines?(): readonly Line[];
  /** What of that is to be known while it is closed. */
  known?(): readonly Line[];
  /** It is on just now: the word on its badge. */
  now?(): string | undefined;
  /** A word on the tab for whoever is elsewhere. */
  says?(): string | undefined;
  /** While it is closed, and somebody knows when that ends. */
  note?(): readonly [title: string, time: string] | undefined;
  /** Asks the server for what it shows; each time the player comes to look. */
  ask?(): void;
  /** Where it leads, when not where jumps to the feature go. */
  opens?(): void;
}

/** As it is shown. */
export interface ShownRoom extends Room {
  key: string;
  name: string;
  /** Why it is closed; nothing when it is open. */
  lock?: string;
  /** Items that can be won there. */
  rewards: readonly number[];
  red(): number | boolean;
  enter(): void;
}

export interface Rooms {
  rooms: readonly ShownRoom[];
  /** Others are still to come. */
  more: boolean;
}

const rooms = new Map<string, Room>();
/** Their changes may change what waits in a room. */
const watched: (keyof Models)[] = ["GuideModel"];

export function addRoom(key: string, room: Room, models: readonly (keyof Models)[] = []): void {
  rooms.set(key, room);
  watched.push(...models.filter((model) => !watched.includes(model)));
}
const behind = (tab: Room["tab"]) => [...rooms].filter(([, room]) => room.tab === tab);
/** The first that has something to say to whoever is elsewhere, by its key. */
export const callBehind = (tab: Room["tab"]): { key: string; text: string } | undefined =>
  behind(tab).flatMap(([key, room]) => {
    const text = SystemUtils.isOpen(key) && room.says?.();
    return text ? [{ key, text }] : [];
  })[0];
export const hasRooms = (tab: Room["tab"]): boolean => behind(tab).length > 0;
/** The number on the tab: in so many rooms something waits. */
export const roomsRed = (tab: Room["tab"]): Omit<RedDotNotice, "icon"> => ({
  changeModels: watched,
  detectFuc: () =>
    getModel("GuideModel").isGuiding()
      ? 0
      : behind(tab).filter(([key]) => SystemUtils.isOpen(key) && redDotOf(key)).length,
});

const LAST = 99_999;
/** Those that the player may see, in their order. */
export function roomsOf(tab: Room["tab"]): Rooms {
  const all = behind(tab)
    .map(([key, room]) => ({ key, room, row: SystemUtils.getSystemCfg(key)! }))
    .sort((a, b) => (a.row.sorder ?? LAST) - (b.row.sorder ?? LAST) || a.row.id - b.row.id)
    .map(({ key, room, row }) => {
      const [open, , , lockText = ""] = SystemUtils.checkSystemOpen(key);
      const shown: ShownRoom = {
        ...room,
        key,
        name: row.name,
        lock: open ? undefined : lockText,
        rewards: row.rs ?? [],
        red: () => redDotOf(key),
        enter: () => (open && room.opens ? room.opens() : SystemUtils.systemJump(row.id, undefined, true)),
      };
      return { shown, due: SystemUtils.isSeen(row), open };
    });
  return {
    rooms: all.filter(({ due, open }) => due || open).map(({ shown }) => shown),
    more: all.some(({ due, open }) => !due && !open),
  };
}
