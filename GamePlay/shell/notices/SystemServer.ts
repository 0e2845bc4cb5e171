/*
 * Hands the server's pushes to the models; a marquee is queued before playNotices is called, so
 * what has just come can already run.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_Marquee, S_Notify } from "#proto/gen/messages";
import { playNotices } from "#uikit/overlays/marquee";

export class SystemServer extends BaseServer {
  SyncMarquee(_: unknown, push: S_Marquee): void {
    getModel("SysNoticeModel").setData(push);
    playNotices();
  }
  NotifyCommon(_: unknown, push: S_Notify): void {
    getModel("SysNotifyModel").setData(push);
  }
}
