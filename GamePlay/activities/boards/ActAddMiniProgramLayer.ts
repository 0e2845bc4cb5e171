/*
 * Offers a gift and draws the button from the record in `ActivityModel`, again whenever that model
 * reports a change. A tap asks the device whether the game was added, and claims the gift or tells
 * the player to add it first.
 */
import { MINI_PROGRAM_GIFTS } from "#content/settings";
import { Setting } from "#content/tab";
import { platform } from "#engine/platform";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { NoticeLayer } from "./NoticeLayer";

/** For whoever keeps the game among their own mini-programs. */
export class ActAddMiniProgramLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    this.tell({ about: "把游戏加进“我的小程序”，下次一点就到店门口", gifts: Setting[MINI_PROGRAM_GIFTS] });
    this.ui.go.onTap(() => this.take());
    this.keepDrawn(() => this.refresh(), "ActivityModel");
  }
  private get isTaken(): boolean {
    // Without a record yet, it counts as not taken.
    return !!getModel("ActivityModel").ActAddMiniProgramData?.received;
  }
  private refresh(): void {
    this.ui.go.text = I18N(this.isTaken ? "已领取" : "领取");
    this.ui.go.color = this.isTaken ? "off" : "main";
  }
  private take(): void {
    if (this.isTaken) return;
    const refuse = () => ShowTips(I18N("请先去添加小程序"));
    // Other platforms have no such list to ask, so the device is left alone there.
    if (platform.kind !== "wechat") return refuse();
    DeviceManager.Instance().device.checkIsAddedToMyMiniProgram((added) => {
      // The answer comes through a callback, and the page may have been closed by then.
      if (this._closeFlag) return;
      if (added) claim("ActAddMiniProgramServer", "TakeReward", { openId: this.inData.openId });
      else refuse();
    });
  }
}
