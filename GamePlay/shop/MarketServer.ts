import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_ShopRf } from "#proto/gen/messages";

export class MarketServer extends BaseServer {
  Refresh(_: unknown, reply: SC_ShopRf): void {
    getModel("MarketModel").updateData(reply);
  }
}
