/*
 * Hands pushed news of draws to LimitTimeDrawModel unchanged; it keeps no state and answers
 * nothing.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_ActTimeLimitDrawDrawHistory } from "#proto/gen/messages";

export class TimeLimitDrawServer extends BaseServer {
  DrawHistoryPush(_: unknown, push: S_ActTimeLimitDrawDrawHistory): void {
    getModel("LimitTimeDrawModel").drawHistoryPush(push);
  }
}
