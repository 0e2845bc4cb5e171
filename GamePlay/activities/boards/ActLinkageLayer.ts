/*
 * Shows the rewards of all the event's tasks together and lets the player take them in one claim.
 * The button reads its state from `ActLinkageModel`, and a finished claim writes it back there.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { NoticeLayer } from "./NoticeLayer";

/** A treat for everybody, once. */
export class ActLinkageLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    const gifts = (this.row.task ?? []).flatMap((id) => tab.actTask[id]!.reward);
    this.tell({ head: "人人有份，趁热", gifts, joke: "蛋糕底下那位说他只是路过" });
    this.ui.go.onTap(() => this.take());
    // The answer rests on both models: the note of a claim made here, and the tasks in the event's
    // record.
    this.keepDrawn(() => this.refresh(), "ActLinkageModel", "ActivityNormalActModel");
  }
  private refresh(): void {
    const isTaken = getModel("ActLinkageModel").getBought(this.inData.openId);
    this.ui.go.text = I18N(isTaken ? "已领取" : "领取");
    this.ui.go.color = isTaken ? "off" : "main";
  }
  private take(): void {
    const { openId } = this.inData;
    const model = getModel("ActLinkageModel");
    // Noted in the claim's callback, not on the tap, so a claim that never gets that far leaves
    // the button usable.
    if (!model.getBought(openId)) claim("DsfActServer", "TakeReward", { openId }, () => model.setBought(openId));
  }
}
