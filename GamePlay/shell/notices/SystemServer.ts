import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_Notify } from "#proto/gen/messages";

export class SystemServer extends BaseServer {
  NotifyCommon(_: unknown, push: S_Notify): void {
    getModel("SysNotifyModel").setData(push);
  }
}
