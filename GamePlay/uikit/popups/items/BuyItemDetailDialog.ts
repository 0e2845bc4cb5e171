import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { packs } from "../../../later/packs";
import { showRewardView } from "../../rewards";
import type prefab from "./BuyItemDetailDialog.prefab";

export interface Pack {
  /** A row of cashGift. */
  cashId: number;
  closeCallBack?: () => void;
}

/** A pack for real money: what is in it, and what it costs. */
export class BuyItemDetailDialog extends BaseDialog<typeof prefab, Pack> {
  override oninit(): void {
    const { title, gift, left, buy, close } = this.ui;
    const { cashId } = this.inData;
    const { name, price, gift: inside } = tab.cashGift[cashId]!;
    title.text = I18N(name);
    gift.show(inside);
    left.text = format(I18N("还能买 {0} 次"), packs.left(cashId));
    buy.text = format(I18N("{0}元"), price);
    const leave = () => {
      this.close();
      this.inData.closeCallBack?.();
    };
    close.onTap(leave);
    buy.onTap(() =>
      packs.buy(cashId, (rewardData) => {
        if (this._closeFlag) return;
        leave();
        showRewardView({ rewardData });
      }),
    );
  }
}
