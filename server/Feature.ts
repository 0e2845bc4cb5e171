// What a feature of the server is written with. A feature is a file below features/; the list of them makes itself.
// For several players: shared() and sharedMap() below, call.for(id), call.push(). Tests bring a second one by game.enter("name").
import type { Init, Requests, UserData } from "#proto/gen/messages";
import type { Call } from "./Call";
import type { When } from "./calendar";
import type { Fought } from "./features/battles/fight";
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
  login?(call: Call): void;
  logout?(call: Call): void;
  /** The account is being deleted: what others and all together keep of this player goes. The own records go after that. */
  deleted?(call: Call): void;
  /** After anything that changed this player: what follows from it, for this player only. */
  changed?(call: Call): void;
  /**
   * What happens by the clock. After a pause or a jump all that fell due runs once, in order, each at its own time. What
   * fails is tried again, at the latest right before `before`, which takes away what it needs: "arena.newSeason".
   */
  happenings?: { [name: string]: { when: When; run(world: World): void; before?: string } };
  /** A battle that this feature ordered has ended; `about` is what the order said. */
  fought?(world: World, battle: Fought, about: any): void;
  /** Answers over HTTP, by path; `id` is the number that follows the path. A text is a page to look at. */
  http?: { [path: string]: (asked: Asked) => unknown };
  services?: { [S in keyof Requests as S extends `${infer Name}Server` ? Name : never]?: Service<S> };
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

/** All players, to look at or to change. */
export const everybody = (world: Pick<World, "players" | "for">): Call[] =>
  world.players().flatMap((id) => world.for(id) ?? []);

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
  });
