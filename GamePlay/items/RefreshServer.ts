import { BaseServer } from "#main/BaseServer";
import { keepGranted } from "#net/keepReply";

export class RefreshServer extends BaseServer {
  Buy = keepGranted;
}
