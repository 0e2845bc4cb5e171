import { ask, askInTurn } from "#net/ask";
import { type Answer, type Of, ServerManager } from "#net/ServerManager";
import type { Requests, ShownItem } from "#proto/gen/messages";
import { type RewardRecord, showRewardView } from "./rewards";

type Look = Omit<RewardRecord, "rewardData">;

const showing =
  <R extends { show: ShownItem[] }>(granted: ((reply: R) => void) | undefined, look: Look | undefined) =>
  (reply: R): void => {
    granted?.(reply);
    showRewardView({ ...look, rewardData: reply.show });
  };

/**
 * Asks the server for something to have, and shows it, once, however often it is tapped before the answer.
 * @example
 * claim("MailServer", "Take", { all: true, type: 1 });
 * claim("TaskServer", "TakeRwd", { ids: [id] }, () => this.refresh(), { type: 2 }); // in lines that float by
 */
export function claim<S extends keyof Requests, M extends keyof Requests[S] & string>(
  service: S,
  method: M,
  request: Of<S, M, 0>,
  granted?: (reply: Answer<Of<S, M, 1>>) => void,
  look?: Look,
): void {
  const session = ServerManager.Instance();
  if (session.isAsked(service, method, request as object)) return session.tellLost();
  ask(service, method, request, showing(granted, look));
}
/**
 * The same for what can be had in several ways, such as one or ten: before the answer is there, nothing else is asked for
 * `who`, a screen or whatever is sold.
 */
export function claimInTurn<S extends keyof Requests, M extends keyof Requests[S] & string>(
  who: object,
  service: S,
  method: M,
  request: Of<S, M, 0>,
  granted?: (reply: Answer<Of<S, M, 1>>) => void,
  look?: Look,
): void {
  askInTurn(who, service, method, request, showing(granted, look));
}
