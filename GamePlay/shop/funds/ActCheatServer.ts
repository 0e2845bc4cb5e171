import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_NotifyCheatBuy } from "#proto/gen/messages";

export class ActCheatServer extends BaseServer {
  /** Somebody has bought a fund. */
  NotifyCheatBuy(_: unknown, push: S_NotifyCheatBuy): void {
    getModel("ActivityNormalActModel").setCheatBuyData(push);
  }
}
