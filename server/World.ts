// What requests and happenings work on: every player and every shared record. All that they change is kept together, or
// not at all.
import type { Init, Pushes } from "#proto/gen/messages";
import { rpcMap } from "#proto/rpc";
import { Call } from "./Call";
import type { Clock } from "./Clock";
import { toEverybody, writeWithCards } from "./cards";
import type { Servers } from "./door/servers";
import { sendOut } from "./errands";
import { type Gone, type Key, sharedMap } from "./Feature";
import type { Ends } from "./features/battles/ends";
import type { Game } from "./Game";
import { allDone, type Done } from "./happenings";
import { features } from "./player";
import { Draft } from "./storage/Draft";
import { isDamaged } from "./storage/damaged";
import type { Store } from "./storage/Store";
import { bringUpToDate, TODAY } from "./upToDate";

/** Ids of the players by account. */
const accounts = sharedMap<number, string>("account");

/** A server has numbers for so many. */
export const PLAYERS = 1_000_000;

export interface Site {
  serverId: number;
  /** Shared with the account service and with the builds of the client. */
  secret: string;
  /** Shared with a platform's user centre alone: where there is one, only it lets anybody in. */
  loginKey?: string;
  /** Shared with a platform's pay service: without it no payment is believed. */
  payKey?: string;
  /** All servers among which players choose; without them there is this one. */
  servers?: Servers;
  /** Anybody may come: commands for development are refused. */
  isPublic?: boolean;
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
  readonly gone = new Map<number, Draft>();

  constructor(
    readonly store: Store,
    /** Stands still. */
    readonly clock: Clock,
    readonly site: Site,
    private readonly sessions: ReadonlyMap<number, unknown>,
    /** How battles end, as far as that is known; without it they are fought at once. */
    readonly ends?: Ends,
  ) {
    this.now = clock.seconds;
    this.shared = new Draft(store, "shared/");
  }

  /** What the server keeps of itself. */
  get server(): { openTime: number; lastId: number; done: Done } {
    const { site, clock, shared } = this;
    const first = () => {
      const openTime = site.openTime ?? clock.dayStart(clock.day());
      return { openTime, lastId: site.serverId * PLAYERS, done: allDone(openTime) };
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
    if (known || this.gone.has(id) || !this.store.get(`player/${id}/own/account`) || this.isDamaged(id)) return known;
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
    for (const [, feature] of features()) feature.overdue?.(call);
    return call;
  }
  /** There is such a player, and yet nobody can ask for them: a record of theirs can't be read. */
  isDamaged(id: number): boolean {
    return isDamaged(this.store, id);
  }
  /** Nobody, either, when the player's own record names another account. */
  find(account: string): Call | undefined {
    const call = this.for(accounts(this).get(account) ?? 0);
    return call?.own.account === account ? call : undefined;
  }
  /** The ids of those who play now. */
  here(): Set<number> {
    return new Set(this.sessions.keys());
  }
  /** A new player. */
  create(account: string): Call {
    const known = accounts(this).get(account);
    if (known) throw new Error(`${account} has player ${known}, who can't be read`);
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
    const { draft, own, player } = call;
    sendOut(this, "account.forget", toEverybody(this, { id, name: player.user.name } satisfies Gone));
    accounts(this).delete(own.account);
    for (const key of draft.keys("")) draft.set(key, undefined);
    this.calls.delete(id);
    this.gone.set(id, draft);
  }

  /** Sends a message to everybody who plays now, when all is done. */
  pushToAll<P extends keyof Pushes>(name: P, fields: Init<Omit<Pushes[P], "result">>): void {
    this.afterwards(({ sessions }) => {
      for (const session of sessions.values()) session.push(rpcMap[name]!, fields as object);
    });
  }

  /** Runs when all of it has been kept, with transactions of its own; a server that ends before forgets it. */
  afterwards(run: (game: Game) => void): void {
    this.later.push(run);
  }

  /** Works out what follows from the changes. */
  settle(): void {
    for (const call of this.calls.values()) {
      if (!call.draft.isChanged) continue;
      const keys = new Set<Key>();
      const look = () => {
        for (const key of call.draft.news()) keys.add(key.split("/")[1] as Key);
      };
      look();
      for (const [, feature] of features()) feature.changedFirst?.(call, keys);
      look();
      for (const [, feature] of features()) feature.changed?.(call, keys);
      call.settle();
    }
  }
  keep(): void {
    const drafts = [this.shared, ...this.gone.values(), ...[...this.calls.values()].map(({ draft }) => draft)];
    const writes = drafts.flatMap((draft) => draft.writes());
    if (writes.length) writeWithCards(this, writes);
  }
}
