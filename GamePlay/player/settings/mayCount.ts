import { consent } from "#main/sdk/consent";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { VnThinkingdataAdapter } from "#main/sdk/ta/VnThinkingdataAdapter";
import { I18N } from "#main/text";
import { leaveGame } from "#shared/leaveGame";
import { globalNetworkDialog } from "#shared/notice";

/** A no counts at once; only a script that counts by itself goes on until the game starts anew. */
export function mayCount(yes: boolean): void {
  consent.answer(yes);
  if (yes || !VnThinkingdataAdapter.getInstance().isRunning) return;
  globalNetworkDialog({
    title: I18N("提示"),
    desc: I18N("店门重新打开以后，就没人记了。"),
    lab1: I18N("重新进店"),
    btnType: 1,
    callback1() {
      leaveGame();
      DeviceManager.Instance().device.restartGame();
    },
  });
}
