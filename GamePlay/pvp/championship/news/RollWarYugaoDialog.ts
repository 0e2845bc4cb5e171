import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { LangWithParam } from "#main/text";
import { countdown } from "../countdown";
import type prefab from "./RollWarYugaoDialog.prefab";

/** Tonight there is something to see. */
export class RollWarYugaoDialog extends BaseDialog<typeof prefab, { cb?: () => void }> {
  override oninit(): void {
    const { red, blue } = this.ui;
    red.show("tex/hero/boxer");
    blue.show("tex/hero/dancer");
    blue.node.scaleX = -1;
    this.node.touch = { end: () => this.close() };
    if (this.inData.cb) this.atEnd(this.inData.cb, "next board");
    this.updateTime();
    this.delayCall(1000, () => this.updateTime(), 0, "RollWarYugaoDialog:updateTime");
  }
  private updateTime(): void {
    const { ui } = this;
    const start = getModel("RollWarModel").getOpenTimeStr();
    ui.countdown.visible = start >= getModel("UserModel").getServerTime();
    ui.time.text = LangWithParam("ROLL_WAR_OPEN_7", [countdown(start)]);
  }
}
