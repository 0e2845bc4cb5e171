import { getModel } from "#main/ModelManager";
import type { Answer } from "#net/ServerManager";
import { send } from "#net/ServerManager";
import type { SC_MiningDig, SC_MiningTE } from "#proto/gen/messages";
import { type Event, eventsOf, use } from "./chambers";
import {
  DigMode,
  type DugCell,
  hitsLeft,
  KEPT,
  type Light,
  lightOf,
  type Mine,
  type Place,
  settle,
  strike,
  WIDTH,
} from "./shaft";

/** All that can be seen of it, in words. */
function looks(mine: Mine): string {
  const cells = Array.from({ length: KEPT * WIDTH }, (_, i) =>
    hitsLeft(mine, { row: mine.lowestY - 1 + Math.floor(i / WIDTH), column: i % WIDTH }),
  );
  const events = eventsOf(mine).map(({ room, slot }) => [room.row, room.column, slot]);
  return JSON.stringify([mine.lowestY, cells, events]);
}

/** What the server was asked for: with which tool, if it was a dig. */
interface Asked {
  mode?: DigMode;
  isFree?: boolean;
}

/**
 * The mine as the player sees it: it digs at once, ahead of the server's answers, by the same rules. Once none is awaited
 * it has what the server has, whatever was refused or lost.
 */
export class Digging {
  mine!: Mine;
  light!: Light;
  events!: readonly Event[];
  private awaited: Asked[] = [];

  /** `corrected`: all looks different from what was shown. */
  constructor(private readonly corrected: () => void) {
    this.take(getModel("MineDigModel").getMine());
  }
  private take(mine: Mine): void {
    this.mine = mine;
    settle(mine);
    this.look();
  }
  private look(): void {
    this.light = lightOf(this.mine);
    this.events = eventsOf(this.mine);
  }

  /** So many rows that the shaft has moved down, and what has become free. */
  dig(mode: DigMode, place: Place, answered: (reply: Answer<SC_MiningDig>, dug: readonly DugCell[]) => void) {
    const free = getModel("MineDigModel").getDrillCount() - this.awaited.filter(({ isFree }) => isFree).length;
    const isFree = mode === DigMode.Drill && free > 0;
    const dug = strike(this.mine, mode, place);
    const rows = settle(this.mine);
    this.look();
    const { row: lineId, column: columnId } = place;
    const heard = this.expect({ mode, isFree });
    send("MiningAdventureServer", "Dig", { columnId, lineId, digChoice: isFree ? 0 : mode } as never, (reply) => {
      answered(reply, dug);
      heard();
    });
    return { dug, rows };
  }
  /** Tools that are spent, though the model has not heard of it yet. */
  spent(mode: DigMode): number {
    return this.awaited.filter((one) => one.mode === mode).length;
  }
  /** Somebody in a room is asked, or something there is taken. */
  meet(event: Event, answered: (reply: Answer<SC_MiningTE>) => void): void {
    const { room, id: eventId, slot: pos } = event;
    use(this.mine, event);
    this.look();
    const request = { columnId: room.column, lineId: room.row, eventId, pos };
    const heard = this.expect({});
    send("MiningAdventureServer", "TriggerEvent", request as never, (reply) => {
      heard();
      answered(reply);
    });
  }
  /** The function returned is for the answer. */
  private expect(asked: Asked): () => void {
    this.awaited.push(asked);
    return () => {
      this.awaited = this.awaited.filter((one) => one !== asked);
      this.compare();
    };
  }
  /** An answer that came too late for its caller, or a new day, may have changed the mine as well. */
  compare(): void {
    if (this.awaited.length) return;
    const mine = getModel("MineDigModel").getMine();
    if (looks(mine) === looks(this.mine)) return;
    this.take(mine);
    this.corrected();
  }
}
