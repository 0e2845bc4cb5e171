import type { Requests } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { type Answer, type Of, send } from "./ServerManager";

/** Asks the server; `granted` hears only what was granted. Of a refusal the player reads why. */
export function ask<S extends keyof Requests, M extends keyof Requests[S] & string>(
  service: S,
  method: M,
  request: Of<S, M, 0>,
  granted: (reply: Answer<Of<S, M, 1>>) => void = () => {},
): void {
  send(service, method, request, (reply) => {
    if (reply.code === RET.Success) granted(reply);
  });
}
