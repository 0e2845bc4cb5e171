/*
 * Keeps one node for each furnished room near the window, with the guests as its children. Each
 * `show` drops rooms far above, furnishes chambers that have come into the kept rows, and then
 * sets who is seen from the events still open. Rooms are remembered by the key of their upper left
 * cell, so showing the same mine again builds nothing twice.
 */
import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import type { Digging } from "./Digging";
import { isChamber, KEPT, keyOf, landOf, type Place, PlotType, placeOf, WIDTH } from "./shaft";

/**
 * Picture and width in columns; the width leads to the room's lower right cell.
 */
const looks = {
  [PlotType.RestMini]: ["tex/mine/room/RestMini", 2],
  [PlotType.RestMedium]: ["tex/mine/room/RestMedium", 3],
  [PlotType.RestBig]: ["tex/mine/room/RestBig", 6],
} as const;
/** From the middle of a room's lower row to where somebody's picture has its middle. */
const STANDING = 84;
/** Rows after which a room is surely out of sight. */
const GONE = 12;

interface Room {
  node: Node;
  /** By slot. */
  guests: Map<number, Node>;
}

/** The furnished rooms of the mine, and who still waits in them. */
export class RoomPictures {
  private readonly rooms = new Map<number, Room>();

  constructor(
    private readonly layer: Node,
    private readonly middleOf: (place: Place) => { x: number; y: number },
  ) {}

  show({ mine, events }: Digging): void {
    for (const [key, { node }] of this.rooms) {
      // With the window at row 30, rooms that begin in row 17 or higher go.
      if (placeOf(key).row >= mine.lowestY - GONE) continue;
      node.destroy();
      this.rooms.delete(key);
    }
    for (let i = 0; i < KEPT * WIDTH; i++) {
      // Starts one row above the window, because a room two rows high may begin there and still
      // reach into it.
      const at = { row: mine.lowestY - 1 + Math.floor(i / WIDTH), column: i % WIDTH };
      if (isChamber(landOf(at)) && !this.rooms.has(keyOf(at))) this.rooms.set(keyOf(at), this.furnish(at));
    }
    const waits = (key: number, slot: number) => events.some((one) => keyOf(one.room) === key && one.slot === slot);
    // Guests are hidden, not destroyed, so one whose event comes back is simply seen again.
    for (const [key, { guests }] of this.rooms) for (const [slot, guest] of guests) guest.visible = waits(key, slot);
  }
  private furnish(at: Place): Room {
    const { type, event = [], eventSite = [] } = landOf(at)!;
    const [pic, wide] = looks[type as PlotType.RestMini];
    const [first, last] = [this.middleOf(at), this.middleOf({ row: at.row + 1, column: at.column + wide - 1 })];
    const node = this.layer.add(new Node("room"));
    node.setPositionXY((first.x + last.x) / 2, (first.y + last.y) / 2);
    new Sprite(node, { t: "sprite", pic });
    const guests = event.map((id, slot): [number, Node] => {
      const row = tab.minerMapEvent[id]!;
      const guest = node.add(new Node("guest"));
      // Sites count from 1: site 1 is the room's own first column.
      const { x, y } = this.middleOf({ row: at.row + 1, column: at.column + eventSite[slot]! - 1 });
      // The guest is a child of the room's node, so the room's position is taken off.
      guest.setPositionXY(x - node.x, y - node.y + STANDING + row.picY);
      guest.scale = row.picS / 1000;
      new Sprite(guest, { t: "sprite", pic: row.pic });
      return [slot, guest];
    });
    return { node, guests: new Map(guests) };
  }
}
