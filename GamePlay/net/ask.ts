import { lastDoor } from "#main/lastDoor";
import type { Requests } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { type Answer, type Of, ServerManager, send } from "./ServerManager";

/**
 * Asks the server; `granted` hears only what was granted. Of a refusal the player reads why.
 * @example
 * ask("GuildServer", "JoinLimit", { id }, ({ power, confirm }) => {
 *   if (power <= ownPower) this.join(confirm);
 * });
 */
export function ask<S extends keyof Requests, M extends keyof Requests[S] & string>(
  service: S,
  method: M,
  request: Of<S, M, 0>,
  granted?: (reply: Answer<Of<S, M, 1>>) => void,
): void {
  send(service, method, request, granted && onceGranted(granted));
}
const onceGranted =
  <R extends { code: number }>(granted: (reply: R) => void) =>
  (reply: R): void => {
    if (reply.code === RET.Success) granted(reply);
  };

/** The same for what another screen opens with: of several doors that are tapped before an answer comes the last opens. */
export const enter: typeof ask = (service, method, request, open) =>
  ask(service, method, request, open && lastDoor(open));

const busy = new WeakSet<object>();
/** For what is done one after the other, such as draws: before the answer is there, `who` asks for nothing else. */
export function sendInTurn<S extends keyof Requests, M extends keyof Requests[S] & string>(
  who: object,
  service: S,
  method: M,
  request: Of<S, M, 0>,
  done: (reply: Answer<Of<S, M, 1>>) => void,
): void {
  if (busy.has(who)) return ServerManager.Instance().tellLost();
  busy.add(who);
  send(service, method, request, (reply) => {
    busy.delete(who);
    done(reply);
  });
}
/** The same, and `granted` hears only what was granted. */
export function askInTurn<S extends keyof Requests, M extends keyof Requests[S] & string>(
  who: object,
  service: S,
  method: M,
  request: Of<S, M, 0>,
  granted: (reply: Answer<Of<S, M, 1>>) => void,
): void {
  sendInTurn(who, service, method, request, onceGranted(granted));
}
