import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";
import { RET } from "#proto/RET";

export class RefreshServer extends BaseServer {
  Buy(_: unknown, reply: SC_Common, code: number): void {
    if (code === RET.Success) getModel("GlobalModel").handGeneralServerData(reply);
  }
}
