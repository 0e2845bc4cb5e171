import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { SC_Common } from "#proto/gen/messages";

const take = (_: unknown, reply: SC_Common): void => getModel("GlobalModel").handGeneralServerData(reply);

export class ItemServer extends BaseServer {
  UseItem = take;
  Buy = take;
  Compose = take;
}
