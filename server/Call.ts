import type { Init, Requests, ShownItem } from "#proto/gen/messages";
import type { Clock } from "./Clock";
import type { Own, Player } from "./player";

/** Ends a request with a result code; nothing that it did until then counts. */
export class Refusal extends Error {
  constructor(readonly code: number) {
    super(`refused with code ${code}`);
  }
}

/** One request being carried out. Player and own are drafts, kept when the method returns. */
export interface Call {
  player: Player;
  own: Own;
  clock: Clock;
  /** Server time in seconds. */
  now: number;
  /** What the reply shows as granted. */
  show: Init<ShownItem>[];
  /** The reply brings the whole of the player's data. */
  tellAll?: boolean;
  /** Other players, to look at. */
  others: ReadonlyMap<number, { readonly data: Player }>;
}

type Request<S extends keyof Requests, M extends keyof Requests[S]> = Requests[S][M] extends [infer Q, any] ? Q : never;
type Reply<S extends keyof Requests, M extends keyof Requests[S]> = Requests[S][M] extends [any, infer R] ? R : never;

/** The methods of a service; each may return the reply's own fields. The player's changes are told by themselves. */
export type Service<S extends keyof Requests> = {
  [M in keyof Requests[S]]?: (call: Call, request: Request<S, M>) => Init<Omit<Reply<S, M>, "result">> | undefined;
};
export type AnyMethod = (call: Call, request: any) => Record<string, unknown> | undefined;
