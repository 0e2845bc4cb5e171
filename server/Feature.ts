// What a feature of the server is written with. A feature is a file below features/; the list of them makes itself.
// Beside its description below a file exports what it keeps of a player: data(start) for all to see, own(start) for the
// server alone, and card(who), made from these two, by which others list, search and rank players: cards(world) in cards.ts.
// For several players: shared() and sharedMap() below, call.for(id), call.push(). Tests bring a second one by game.enter("name").
import type { Product } from "#content/tables/offers/recharge";
import type { Init, Requests, UserData } from "#proto/gen/messages";
import type { Price } from "../GamePlay/shared/itemRules";
import type { Call } from "./Call";
import type { When } from "./calendar";
import type { Fought } from "./features/battles/fight";
import type { GuildPart } from "./features/guild/unions";
import type { Game } from "./Game";
import type { Own, Player } from "./player";
import type { RunKeeper } from "./runs";
import type { Draft } from "./storage/Draft";
import type { World } from "./World";

export { daily, rounds, weekly } from "./calendar";
export type { Call, World };

export interface Feature {
  /** Keys of the player's data whose lists are told entry by entry, and the field that tells the entries apart. */
  entries?: { [key in keyof UserData]?: string };
  /** Keys that are told whole whenever anything in them changed, or "key.field"; of all others only the changed fields are. */
  whole?: readonly (keyof UserData | `${keyof UserData}.${string}`)[];
  /** A player's counters start anew. Runs when the player is next touched, once however many days have passed. */
  newDay?(call: Call, newWeek: boolean): void;
  /** Somebody asks for the player: first, what was to end by now ends. Keep what it reads small. */
  overdue?(call: Call): void;
  /** Once on every day on which the player comes. */
  firstVisit?(call: Call): void;
  login?(call: Call): void;
  logout?(call: Call): void;
  /** The account is being deleted: what others and all together keep of this player goes. The own records go after that. */
  deleted?(call: Call): void;
  /** After these keys of the player's data, or of what the server alone keeps, have changed: what follows, for this player. */
  changed?(call: Call, keys: ReadonlySet<Key>): void;
  /** The same, before all others, for what they read: powers. */
  changedFirst?(call: Call, keys: ReadonlySet<Key>): void;
  /** What happens by the clock. After a pause or a jump all that fell due runs once, in order, each at its own time. */
  happenings?: { [name: string]: Happening };
  /** What a request does for many players: `sendOut(call, "arena.treat", toEverybody(call))` has `treat` done for each. */
  errands?: { [name: string]: Each };
  /** Somebody has deleted their account: what this player keeps of them goes. */
  forget?(call: Call, gone: Gone): void;
  /** What it keeps of each player while an activity runs, by the activity's type (`acType`). */
  activities?: { [acType: number]: RunKeeper };
  /** What it sells for money: the offer of a product, a row of recharge; nothing for those of others. */
  sells?(product: number): Sale | undefined;
  /** The player has paid for something, whoever sold it. */
  paid?(call: Call, product: Product): void;
  /** A battle that this feature ordered has ended; `about` is what the order said. */
  fought?(world: World, battle: Fought, about: any): void;
  /** An answer goes out again: what it told once, by tell(), may have changed since. */
  toldAgain?(call: Call, once: Init<UserData>): void;
  /** What it has to do with the player's guild. */
  guild?: GuildPart;
  /** Answers over HTTP, by path; `id` is the number that follows the path. A text is a page to look at. */
  http?: { [path: string]: (asked: Asked) => unknown };
  /** Lines of their own beside the game's, by path: the chat has one. */
  lines?: { [path: string]: Answering };
  services?: { [S in keyof Requests as S extends `${infer Name}Server` ? Name : never]?: Service<S> };
}

/** A product that somebody pays for. All of it counts whatever else the purchase does: see recharge.ts. */
export interface Sale {
  /** Why this player can't buy it now, a result code: it is over, not theirs yet, or sold out. */
  refusal?(call: Call, product: Product): number | undefined;
  give(call: Call, product: Product): void;
  /** For whoever has paid all the same: comes by letter. Without it, diamonds for the price. */
  instead?(call: Call, product: Product): readonly Price[];
}

export interface Happening {
  when: When;
  /**
   * Does what is shared, once. What players get of it is returned by their ids, as plain data: `toEverybody(world)` when
   * all get the same. No letters and no changes of many players here: that is what `each` is for.
   */
  // biome-ignore lint/suspicious/noConfusingVoidType: most return nothing
  run(world: World): Shares | void;
  each?: Each;
}
/**
 * Does it for one of them: `what` is theirs. It comes once, a few players at a time, at the same hour by the server's clock;
 * they may have gone on meanwhile, even into the next season. What happens next waits until all have theirs. When it fails
 * for somebody, it is tried again for them alone.
 */
export type Each = (call: Call, what: any) => void;
export interface Shares {
  [player: number]: unknown;
}
export interface Gone {
  id: number;
  name: string;
}
export type Key = keyof Player | keyof Own;

/** Who answers on the lines that lead to a path. */
export interface Answering {
  /** Seconds after which somebody who has said nothing is gone. */
  silence: number;
  /** Somebody comes; `query` is what their address says. Whoever may not stay is told so and closed. */
  open(game: Game, line: Line, query: URLSearchParams): Listener;
}
export interface Line {
  send(bytes: Uint8Array): void;
  close(): void;
}
export interface Listener {
  /** 0 until somebody has come in: all others go first. Lines that belong to nobody in particular have none. */
  readonly player?: number;
  /** A message. With a promise it gives up its turn, and the same message comes again once that is kept. */
  receive(bytes: Uint8Array): Promise<void> | void;
  /** The line has ended, whoever ended it. */
  left(): void;
}

export interface Asked {
  world: World;
  query: URLSearchParams;
  id: number;
  /** By a form: only then what it changes is kept. */
  sent: boolean;
}

type Request<S extends keyof Requests, M extends keyof Requests[S]> = Requests[S][M] extends [infer Q, any] ? Q : never;
type Reply<S extends keyof Requests, M extends keyof Requests[S]> = Requests[S][M] extends [any, infer R] ? R : never;

/** The methods of a service; each may return the reply's own fields. The player's changes are told by themselves. */
export type Service<S extends keyof Requests> = {
  [M in keyof Requests[S]]?: (call: Call, request: Request<S, M>) => Init<Omit<Reply<S, M>, "result">> | undefined;
};

/** Records as the server holds them: nothing is missing. */
export type Whole<T> = T extends readonly (infer E)[]
  ? Whole<E>[]
  : T extends object
    ? { [K in keyof T]-?: Whole<T[K]> }
    : T;
/** These keys of the player's data. */
export type Keeps<K extends keyof UserData> = Whole<Pick<UserData, K>>;

/** A new player, whose records get their first values. */
export interface Start {
  id: number;
  serverId: number;
  /** Server time in seconds. */
  now: number;
  openTime: number;
  timeZone: number;
}

/** Ends a request with a result code; nothing that it did until then counts. */
export class Refusal extends Error {
  constructor(readonly code: number) {
    super(`refused with code ${code}`);
  }
}

/** Whoever has a card: a player, or one of the company. */
export type Somebody = Pick<Call, "player" | "own" | "clock">;

/** For happenings that concern only those who play now; all others read what is new when they come. */
export const toThoseHere = (world: World): Shares => Object.fromEntries([...world.here()].map((id) => [id, {}]));

interface Sharing {
  shared: Draft;
}

/** A record that all players share. Called with what runs, it gives the record, to look at or to change. */
export const shared =
  <T extends object>(name: string, first: () => T) =>
  ({ shared }: Sharing): T =>
    shared.get(name, (kept) => ({ ...first(), ...(kept as T) })) as T;

/** Records that all players share, each with a key of its own. */
export const sharedMap =
  <T, K extends number | string = number>(name: string) =>
  ({ shared }: Sharing) => ({
    get: (key: K) => shared.get(`${name}/${key}`) as T | undefined,
    set: (key: K, value: T): void => shared.set(`${name}/${key}`, value),
    delete: (key: K): void => shared.set(`${name}/${key}`, undefined),
    keys: (): string[] => shared.keys(`${name}/`).map((key) => key.slice(name.length + 1)),
    /** What has been changed and is not kept yet. */
    changes: () => shared.changes(`${name}/`) as { key: string; value: T | undefined }[],
  });
