// What requests and happenings work on: every player and every shared record. All that they change is kept together, or
// not at all.
import { forgetAnswers } from "./answers";
import { Call } from "./Call";
import type { Clock } from "./Clock";
import { sharedMap } from "./Feature";
import type { Game } from "./Game";
import { allDone, type Done } from "./happenings";
import { features } from "./player";
import { Draft } from "./storage/Draft";
import type { Store } from "./storage/Store";
import { bringUpToDate, TODAY } from "./upToDate";

/** Ids of the players by account. */
const accounts = sharedMap<number, string>("account");

export interface Site {
  serverId: number;
  /** Shared with the account service and with the builds of the client. */
  secret: string;
  /** When the server opened, in seconds. Without it, as it is kept; a new one opens today. */
  openTime?: number;
  /** What happens to a player on the first day. */
  firstDay?(call: Call): void;
}

export class World {
  /** Server time in seconds. */
  readonly now: number;
  /** Features reach their own records in it by shared() and sharedMap(). */
  readonly shared: Draft;
  /** Every player who was asked for. */
  readonly calls = new Map<number, Call>();
  readonly later: ((game: Game) => void)[] = [];
  /** What belonged to players who are deleted, by their ids. */
  private readonly gone = new Map<number, Draft>();

  constructor(
    readonly store: Store,
    /** Stands still. */
    readonly clock: Clock,
    readonly site: Site,
    private readonly sessions: ReadonlyMap<number, unknown>,
  ) {
    this.now = clock.seconds;
    this.shared = new Draft(store, "shared/");
  }

  /** What the server keeps of itself. */
  get server(): { openTime: number; lastId: number; done: Done } {
    const { site, clock, shared } = this;
    const first = () => {
      const openTime = site.openTime ?? clock.dayStart(clock.day());
      return { openTime, lastId: site.serverId * 1_000_000, done: allDone(openTime) };
    };
    return shared.get("server", (kept) => kept ?? first()) as ReturnType<typeof first>;
  }
  /** When this server opened, in seconds; never later than today. */
  get openTime(): number {
    const { site, clock } = this;
    return Math.min(site.openTime ?? this.server.openTime, clock.dayStart(clock.day()));
  }

  /** A player, to look at or to change; nobody when no player has this id. */
  for(id: number): Call | undefined {
    const known = this.calls.get(id);
    if (known || this.gone.has(id) || !this.store.get(`player/${id}/own/account`)) return known;
    const call = new Call(this, id);
    this.calls.set(id, call);
    const { own, clock } = call;
    const today = clock.day();
    bringUpToDate(call);
    // What happens late happens at its own time, which may be before the last new day.
    if (own.day < today) {
      const newWeek = clock.week(own.day) !== clock.week(today);
      own.day = today;
      for (const [, feature] of features()) feature.newDay?.(call, newWeek);
    }
    return call;
  }
  find(account: string): Call | undefined {
    return this.for(accounts(this).get(account) ?? 0);
  }
  /** The ids of all players. */
  players(): number[] {
    const { get, keys } = accounts(this);
    return keys().map((account) => get(account)!);
  }
  /** The ids of those who play now. */
  here(): Set<number> {
    return new Set(this.sessions.keys());
  }
  /** A new player. */
  create(account: string): Call {
    const call = new Call(this, ++this.server.lastId);
    this.calls.set(call.id, call);
    accounts(this).set(account, call.id);
    Object.assign(call.own, { account, day: this.clock.day(), upToDate: TODAY });
    // All is kept from the first moment on.
    call.read();
    return call;
  }
  /** Deletes a player with all that was kept of them. */
  forget(id: number): void {
    const call = this.for(id);
    if (!call) return;
    for (const [, feature] of features()) feature.deleted?.(call);
    forgetAnswers(this, call.player.user.name);
    const { draft, own } = call;
    accounts(this).delete(own.account);
    for (const key of draft.keys("")) draft.set(key, undefined);
    this.calls.delete(id);
    this.gone.set(id, draft);
  }

  /** Runs when all of it has been kept, with transactions of its own; a server that ends before forgets it. */
  afterwards(run: (game: Game) => void): void {
    this.later.push(run);
  }

  /** Works out what follows from the changes. */
  settle(): void {
    for (const call of this.calls.values()) {
      if (!call.draft.isChanged) continue;
      for (const [, feature] of features()) feature.changed?.(call);
      call.settle();
    }
  }
  keep(): void {
    const drafts = [this.shared, ...this.gone.values(), ...[...this.calls.values()].map(({ draft }) => draft)];
    const writes = drafts.flatMap((draft) => draft.writes());
    if (writes.length) this.store.write(writes);
  }
}
