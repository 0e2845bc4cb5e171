import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import { remind } from "../parts";
import { evenLines } from "../questions/evenLines";
import type { RewardConfirm } from "../records";
import type prefab from "./Wd2_11_1.prefab";

/** Asks, and shows what there is to win. */
export class Wd2_11_1 extends BaseDialog<typeof prefab, RewardConfirm> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.titleStr;
    evenLines(ui.desc, inData.desStr);
    ui.rewards.show(inData.reward);
    ui.reminder.visible = !!inData.tipVisible;
    remind(ui.reminder, inData, Lang("CURRENCY_TEXT_3"));
    ui.first.onTap(() => {
      inData.callback1?.();
      this.close();
    });
    ui.second.onTap(() => {
      inData.callback2?.();
      this.close();
    });
  }
}
