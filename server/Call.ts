// A player in a request or a happening: the one who asks, or one whom that concerns.
import { encode } from "#proto/codec";
import type { Init, Pushes, ShownItem, UserData } from "#proto/gen/messages";
import type { Clock } from "./Clock";
import { changesBetween, isWhole, joined } from "./changes";
import type { Ends } from "./features/battles/ends";
import type { Game } from "./Game";
import { kept } from "./kept";
import type { Own, Player } from "./player";
import { Draft } from "./storage/Draft";
import type { World } from "./World";

interface Push {
  name: keyof Pushes;
  fields: object;
}

export class Call {
  readonly player: Player;
  readonly own: Own;
  /** What the reply shows as granted. */
  readonly show: Init<ShownItem>[] = [];
  /** The reply brings the whole of the player's data. */
  tellAll = false;
  /** What is told once beside the data. */
  once: Init<UserData> = {};
  readonly pushes: Push[] = [];
  readonly draft: Draft;
  private changes: Init<UserData> = {};

  constructor(
    readonly world: World,
    readonly id: number,
  ) {
    const { store, site, now, openTime, clock } = world;
    this.draft = new Draft(store, `player/${id}/`);
    const start = { id, serverId: site.serverId, now, openTime, timeZone: clock.timeZone };
    this.player = kept(this.draft, "data", start);
    this.own = kept(this.draft, "own", start);
  }

  get now(): number {
    return this.world.now;
  }
  get ends(): Ends | undefined {
    return this.world.ends;
  }
  get clock(): Clock {
    return this.world.clock;
  }
  get openTime(): number {
    return this.world.openTime;
  }
  /** 1 on the day when the server opened. */
  get serverDay(): number {
    return this.clock.day() - this.clock.day(this.openTime) + 1;
  }
  get shared(): Draft {
    return this.world.shared;
  }
  /** Another player, to look at or to change; nobody when no player has this id. */
  for(id: number): Call | undefined {
    return this.world.for(id);
  }
  /** The ids of those who play now. */
  here(): Set<number> {
    return this.world.here();
  }

  /** Tells something once that is not kept in the player's data. The lists of several calls are joined. */
  tell(once: Init<UserData>): void {
    this.once = joined(this.once, once);
  }
  /** Sends this player a message of its own when all is done. Whoever is away misses it. */
  push<P extends keyof Pushes>(name: P, fields: Init<Omit<Pushes[P], "result">>): void {
    this.pushes.push({ name, fields });
  }

  /** The same for everybody who plays now. */
  pushToAll<P extends keyof Pushes>(name: P, fields: Init<Omit<Pushes[P], "result">>): void {
    this.world.pushToAll(name, fields);
  }

  afterwards(run: (game: Game) => void): void {
    this.world.afterwards(run);
  }

  /** All of it, as it is now. */
  read(): { data: Player; own: Own } {
    return { data: { ...this.player }, own: { ...this.own } };
  }
  /** Finds out what has changed; after this nothing may. */
  settle(): void {
    const changes = this.draft.changes("data/");
    const before = changes.map(({ key, before = "null" }) => [key, JSON.parse(before)]);
    const after = changes.map(({ key, value }) => [key, value]);
    this.changes = changesBetween(Object.fromEntries(before), Object.fromEntries(after));
    // Data that can't be put into words would lock the player out.
    encode("UserData", this.changes);
  }
  /** The parts of the player's data that the client hears of. */
  get parts(): Init<UserData> {
    if (this.tellAll) return this.read().data;
    const whole = Object.keys(this.once).filter(isWhole) as (keyof Player)[];
    return { ...this.changes, ...Object.fromEntries(whole.map((key) => [key, this.player[key]])) };
  }
  /** What the player hears unasked: messages of their own, and with the first of them all that changed. */
  news(): Push[] {
    const data = joined(this.parts, this.once);
    const isNews = this.pushes.length || this.show.length || Object.keys(data).length;
    const [first = { name: "Mail.Sync", fields: {} }, ...others] = this.pushes;
    return isNews
      ? [{ name: first.name, fields: { ...first.fields, result: { show: this.show, data } } }, ...others]
      : [];
  }
}
