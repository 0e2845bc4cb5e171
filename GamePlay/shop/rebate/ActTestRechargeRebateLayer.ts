/*
 * Shows what was paid and the gifts for it, and lets the player take them. On opening, it asks the
 * server and stores the answer in the model, unless the reward is known to be taken; then it draws
 * at once. `draw` reads nothing but the model, so both ways share it, and `showTaken` swaps button
 * and tick after drawing and after a claim.
 */
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { claim } from "#uikit/claim";
import { itemName } from "#uikit/itemName";
import type { ActLayerInitData } from "../../activities/pages";
import type prefab from "./ActTestRechargeRebateLayer.prefab";
import { thingsText } from "./thingsText";

/** What somebody has paid before the opening, and what comes back for it, once. */
export class ActTestRechargeRebateLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("ActTestRechargeRebateModel");

  override oninit(): void {
    const { ui, model, inData } = this;
    const { openId } = inData;
    ui.host.show("tex/hero/granny");
    // Stays hidden until `showTaken` runs, so nobody can claim before the answer is there.
    ui.take.visible = false;
    ui.take.onTap(() => this.take());
    if (model.getHasGetReward()) return this.draw();
    ask("RebateActServer", "GetRewardInfo", { openId }, ({ rechargeInfos, rewards }) => {
      model.setRechargeInfo(rechargeInfos);
      model.setRechargeReward(rewards);
      this.draw();
    });
  }
  private draw(): void {
    const { ui, model } = this;
    const infos = model.getRechargeInfo();
    const total = infos.reduce((sum, { recharge = 0 }) => sum + recharge, 0);
    const lines = infos.map(({ type = 0, recharge = 0, items }) =>
      LangWithParam("CHARGERETURN_2", [
        type,
        recharge,
        thingsText(items.map(({ id, count }) => [itemName(id!), count!])),
      ]),
    );
    ui.total.text = LangWithParam("CHARGERETURN_1", [total]);
    ui.lines.show(lines, ({ line }, text) => void (line.text = text));
    ui.gifts.show(model.getRechargeReward().map(({ id, count }) => [id!, count!]));
    this.showTaken();
  }
  private showTaken(): void {
    const isTaken = this.model.getHasGetReward();
    this.ui.take.visible = !isTaken;
    this.ui.taken.visible = isTaken;
  }

  private take(): void {
    const { openId, actId } = this.inData;
    // When the activity is no longer known, a tap does nothing.
    if (!getModel("ActivityModel").getOpenByOpenId(openId)) return;
    const done = () => {
      this.model.setHasGetReward(true);
      this.showTaken();
    };
    // The tap itself changes nothing on the page; the flag and the tick follow when `claim` calls
    // back.
    claim("RebateActServer", "TakeReward", { openId, id: actId }, undefined, { callBack: done });
  }
}
