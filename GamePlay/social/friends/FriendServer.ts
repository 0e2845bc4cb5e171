/*
 * Passes the payload of `Notify` to `FriendModel.Notify`, which merges it into its lists.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_FriendNotify } from "#proto/gen/messages";

export class FriendServer extends BaseServer {
  Notify(_: unknown, push: S_FriendNotify): void {
    getModel("FriendModel").Notify(push);
  }
}
